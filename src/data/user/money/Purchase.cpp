#include "Purchase.h"
#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "shell/Game.h"

bool Purchase::Pay(Price price, std::function<void()> then)
{
    DataSysUser *user = Game::User();
    if (!user || !user->CheckEnoughMoney(price.coins, price.diamonds) || !user->CheckEnoughMana(price.diamonds))
        return false;
    const OpenSlot::Batch saves;
    if (price.coins == 0 && price.diamonds == 0) {
        then();
        OpenSlot::SaveUser();
        return true;
    }
    user->dataChanged.add(std::move(then));
    if (price.diamonds == 0)
        user->TryUseMoney(price.coins, true);
    else if (price.coins == 0)
        user->TryUseMana(price.diamonds);
    else
        user->TryUseMoneyAndDiamond(price.coins, price.diamonds);
    return true;
}
