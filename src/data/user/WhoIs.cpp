#include "WhoIs.h"
#include "data/records/PBViewUser.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"

const PeopleConfig *WhoIs(int person)
{
    if (person == 0)
        return Game::User() ? &Game::PlayerRecord().myRole : nullptr;
    return Game::GDHolder()->GetPeopleConfig(person);
}
