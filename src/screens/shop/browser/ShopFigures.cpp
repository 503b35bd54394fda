#include "ShopFigures.h"
#include "data/DataSysShop.h"
#include "data/Texts.h"
#include "data/records/PBViewShop.h"
#include "data/world/SandboxWorld.h"
#include "design/UIFormat.h"
#include "gui/frames/UIScreen.h"
#include "gui/pieces/Rows.h"
#include "screens/home/BuildState.h"

namespace
{
QString stateOf(const PBViewShop &shop)
{
    if (DataSysShop::IsShopInDecorating(&shop))
        return Texts::Get("shopDetail_decorating", {QString::number(DataSysShop::ShopDecorationDaysLeft(shop))});
    const Sandbox::Date founded{shop.yearFounded, shop.monthFounded, shop.dayFounded};
    return Texts::Get(&shop == BuildState::CurrentShop() ? "shopRunByPlayer" : shop.StaffState()) + " · "
        + Texts::Get("checkShop_date") + Sandbox::World::GetDateTimeString(founded);
}
} // namespace

QVariant ShopFigures::Head(const PBViewShop &shop)
{
    return ShopRow{.id = shop.blockID,
                   .picture = UIUtil::GetShopPicture(shop.type),
                   .name = shop.name,
                   .level = shop.level,
                   .stars = shop.stars,
                   .line = stateOf(shop)};
}

QVariantList ShopFigures::Money(const PBViewShop &shop)
{
    const auto figure = [](const char *object, const char *icon, const QString &value, const char *label,
                           const char *explanation = nullptr) {
        return FigureRow{.object = object,
                         .icon = QStringLiteral("Atlas/Common/") + icon,
                         .value = value,
                         .label = Texts::Get(label),
                         .explanation = explanation ? Texts::Get(explanation) : QString()};
    };
    const auto coins = [](int count) { return UIUtil::GetCashString(count); };
    return {figure("lastDayIncome", "coin", coins(shop.IncomeOfLastDay()), "shop_lastDayIncome"),
            figure("monthIncome", "icon_calendar", coins(shop.thisMonthIncome), "shop_monthIncome"),
            figure("totalIncome", "icon_shop_bank", coins(shop.totalIncome), "shop_totalIncome"),
            figure("bestDay", "icon_achievement", coins(shop.highestDayIncome), "shop_bestDay"),
            figure("lastDayBill", "icon_task", coins(shop.BillOfLastDay()), "shop_lastDayBill", "tipDailyInfo_12"),
            figure("monthBill", "icon_calendar", coins(shop.thisMonthDebt), "shop_monthBill", "tipDailyInfo_12"),
            figure("rent", "icon_home", shop.bSelfOwned ? QStringLiteral("0") : coins(shop.rent), "shop_rent",
                   shop.bSelfOwned ? "shop_p1_selfOwned" : "tipDailyInfo_13"),
            figure("wages", "icon_employee", coins(shop.GetSalary()), "shop_wages", "tipDailyInfo_14")};
}
