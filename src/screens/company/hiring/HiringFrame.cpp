#include "HiringFrame.h"
#include "data/Texts.h"
#include "data/records/PBViewUser.h"
#include "data/user/staff/Employees.h"
#include "data/user/staff/Hiring.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "online/adverts/AdsMgr.h"
#include "shell/Game.h"

void HiringFrame::RegisterHandlers()
{
    On("HireMsg", [this](const GUIMsg &msg) { HandleHireMsg(msg._int); });
    On("TrialMsg", [this](const GUIMsg &msg) { HandleTrialMsg(msg._int); });
    On("CloseHireMsg", [this] { CallWapperFunction("HideConfirmHire"); });
    On("ConfirmHireOptionMsg", [this](const GUIMsg &msg) { HandleConfirmHireOptionMsg(msg._int); });
}

void HiringFrame::Active()
{
    GUIFrame::Active();
    people2Hire = 0;
    AdsMgr::TryLoadRewardAd("recruit");
}

QString HiringFrame::Refusal(int person) const
{
    return Hiring::Refusal(person);
}

void HiringFrame::HandleHireMsg(int person)
{
    if (const QString refusal = Refusal(person); !refusal.isEmpty())
        return UIUtil::ShowToast(refusal);
    people2Hire = person;
    CallWapperFunction("ShowConfirmHire", person);
}

void HiringFrame::HandleConfirmHireOptionMsg(int way)
{
    enum { ForAdverts = 1, ForDiamonds };
    if (way == ForDiamonds)
        Hiring::ForDiamonds(people2Hire, Redraw("Refresh"));
    else if (way == ForAdverts)
        AdsMgr::Reward("recruit", {.redraw = Redraw("Refresh")},
                       [person = people2Hire] { Hiring::CountAdvert(person); });
}

void HiringFrame::HandleTrialMsg(int id)
{
    const PeopleConfig *person = Game::GDHolder()->GetPeopleConfig(id);
    if (const QString refusal = Hiring::TrialRefusal(id); !refusal.isEmpty())
        return UIUtil::ShowToast(refusal);
    if (!person)
        return;
    const auto tryOut = [this, id] {
        if (!IsTrialFree())
            return AdsMgr::Reward("recruit", {.redraw = Redraw("Refresh")}, [id] { Hiring::OnTrial(id); });
        Hiring::OnTrial(id);
        CallWapperFunction("Refresh");
    };
    const QString noPost = Hiring::NoPost(true);
    if (IsTrialFree() && noPost.isEmpty())
        return tryOut();
    UIUtil::ShowCommonDialog(Texts::Get(IsTrialFree() ? "hiring_freeTrial" : "hireTempLaborHint",
                                        {person->Name(), QString::number(GameConfig::tempLaborWorkingDays)})
                                 + noPost,
                             tryOut, {});
}

void HiringWrapper::ShowConfirmHire(int person)
{
    offered = person;
    emit changed();
}

void HiringWrapper::Refresh()
{
    const PBViewUser &user = Game::PlayerRecord();
    places = Texts::Get("hiring_places",
                        {QString::number(user.myCompany.allEmployees.size()),
                         QString::number(Game::User<UserEmployees>()->GetPlaces())});
    if (Game::User<UserEmployees>()->IsPlayerEmployee(offered))
        offered = 0;
    emit changed();
}

QVariant HiringWrapper::Offer() const
{
    const PeopleConfig *person = Game::GDHolder()->GetPeopleConfig(offered);
    return person ? QVariant(HireRow::Of(*person)) : QVariant();
}

#include "moc_HiringFrame.cpp"
