#include "CompanyPage.h"
#include "data/DataSysUser.h"
#include "data/Texts.h"
#include "design/GameDesignHolder.h"
#include "design/UIFormat.h"
#include "people/avatar/roleImageTesselNew.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"
#include <algorithm>

void CompanyPage::InitAllEmployees()
{
    const PBViewUser &user = *Game::User()->viewUser;
    auto everybody = user.myCompany.allEmployees;
    std::stable_sort(everybody.begin(), everybody.end(),
                     [](const auto &a, const auto &b) { return PBViewEmployee::CompareMood(*a, *b) < 0; });
    staffCount = QStringLiteral("%1/%2").arg(everybody.size()).arg(user.GetMaxEmployee());
    staff.clear();
    for (const auto &employee : everybody) {
        const int id = employee->characterId;
        const PeopleConfig *config = id == 0 ? &user.myRole : Game::GDHolder()->GetPeopleConfig(id);
        if (!config)
            continue;
        staff.append(QVariantMap{
            {"id", id},
            {"name", id == 0 ? user.myRole.name : employee->eName},
            {"person", QVariant::fromValue(PersonLook{config->bodyParam, config->gender, id})},
            {"emotion", roleImageTesselNew::ConvertMood2Expression(employee->GetMoodLevel())},
            {"mood", UIUtil::GetMoodString(employee->GetMoodLevel())},
            {"salary", employee->current_salary},
        });
    }
    emit changed();
}

void CompanyPage::InitAllShops()
{
    shops.clear();
    for (const auto &shop : Game::User()->viewUser->myCompany.allShops)
        shops.append(QVariantMap{
            {"id", shop->blockID},
            {"name", shop->name},
            {"picture", QStringLiteral("Textures/shop_%1").arg(shop->type)},
            {"level", shop->level},
            {"stars", shop->stars},
            {"income", UIUtil::GetCashString(shop->thisMonthIncome)},
        });
    emit changed();
}

void CompanyPage::UpdateRecruiting()
{
    const DataSysUser &data = *Game::User();
    const PBViewUser &user = *data.viewUser;
    QString text;
    if (user.bInSearchingNewEmployee)
        text = data.GetSearchNewEmployeeTimeLeft();
    else if (user.bInSearchingNewEmployeeWaitingResultTriggered)
        text = StringResMgr::GetMutiText("mf_p2_recruit_result");
    else if (data.IsLastSearchCoolDown())
        text = StringResMgr::GetMutiText("mf_p2_recruit");
    else
        text = Texts::Get("mf_p2_recruit_CDTime", {data.GetRealSearchNewEmployeeResultTimeLeft()});
    if (std::exchange(recruiting, text) != text)
        emit recruitingChanged();
}
