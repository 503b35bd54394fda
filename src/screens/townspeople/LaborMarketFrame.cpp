#include "LaborMarketFrame.h"
#include "data/Deeds.h"
#include "data/OpenSlot.h"
#include "data/Texts.h"
#include "data/records/PBViewUser.h"
#include "data/user/money/Purchase.h"
#include "data/user/staff/Employees.h"
#include "data/world/SandboxWorld.h"
#include "data/world/town/Character.h"
#include "data/world/town/StaffTraining.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/People.h"
#include "gui/pieces/Rows.h"
#include "guidance/NewbieGuideMgr.h"
#include "online/UserBehaviorType.h"
#include "online/UserLogMgr.h"
#include "screens/company/hiring/HireRow.h"
#include "shell/Game.h"
#include <algorithm>

static const FrameClass<LaborMarketFrame> laborMarket(GUIFrameID::LaborMarketFrame);

using Sandbox::Character;

namespace
{
void log(int behaviour)
{
    const Sandbox::World &world = *Game::World();
    UserLogMgr::Instance().CreateLog(world.Year(), world.Month(), world.Day(), behaviour, 0);
}

QString levelOf(const SkillConfig &trait)
{
    return "LV." + QString::number(trait.level) + "  " + UIUtil::GetManageSkillEffect(trait);
}
} // namespace

LaborMarketFrame::LaborMarketFrame(int frameId)
    : GUIFrame(frameId)
{
    Instance = this;
    isModal = true;
    haveShowAnimation = false;
    bFadeBeforeActive = true;
    needResBarType = eNeed;
}

LaborMarketFrame::~LaborMarketFrame()
{
    Instance = nullptr;
}

void LaborMarketFrame::Active()
{
    GUIFrame::Active();
    Game::Market()->RefreshLaborShop(shopBuilding, false);
    selectedApplicant = selectedEmployeeId = 0;
    CallWapperFunction("changeType", currentTab = currentTabIdx = Applicants);
    if (Lessons::running)
        Game::NewbieGuideMgr()->NextStep();
}

const std::vector<GoodsItem> &LaborMarketFrame::TempLabors() const
{
    static const std::vector<GoodsItem> nobody;
    const Market::shopGoods *shop = Game::Market()->GetShop(shopBuilding);
    return shop ? shop->goods : nobody;
}

const GoodsItem *LaborMarketFrame::Applicant(int person) const
{
    const Character *one = Game::World()->GetCharacterByID(person);
    const auto offer = std::ranges::find(TempLabors(), person, &GoodsItem::type);
    return one && one->bTemp && offer != TempLabors().end() && offer->category == GoodsItem::person ? &*offer : nullptr;
}

void LaborMarketFrame::RegisterHandlers()
{
    On("CloseLaborMarketMsg", [this] { CloseAndReturn(); });
    On("LaborMarketTabMsg", [this](const GUIMsg &msg) {
        if (msg._int > Courses)
            return UIUtil::ShowToast(Texts::Get("sys_hint_functionNotAvailable"));
        CallWapperFunction("changeType", currentTab = currentTabIdx = msg._int);
    });
    OnTop("SelectEmployeeMsg", [this](const GUIMsg &msg) { HandleSelectEmployeeMsg(msg._int); });
    On("RefreshEmployeesMsg", [this] { CallWapperFunction("RefreshEmployees"); });
    On("HireTempLaborMsg", [this](const GUIMsg &msg) { HandleHireTempLaborMsg(msg._int); });
    On("RefreshTempLaborMsg", [this] { HandleRefreshTempLaborMsg(); });
    On("ClickTrainBtnMsg", [this] { CallWapperFunction("OnClickTrainBtn"); });
    On("CloseChooseExistingEmployeeMsg", [this] { CallWapperFunction("OnClickTrainBtn"); });
    On("ConfirmChooseExistingEmployeeMsg", [this] { HandleConfirmChooseExistingEmployeeMsg(); });
    On("ClickSkillMsg", [this](const GUIMsg &msg) { HandleClickSkillMsg(msg._int); });
    On("ClickTrainTypeMsg", [this](const GUIMsg &msg) {
        currentTrainType = std::clamp(msg._int, 0, StaffTraining::CourseCount - 1);
        CallWapperFunction("OnSelectedTrainType", currentTrainType);
    });
}

void LaborMarketFrame::HandleSelectEmployeeMsg(int person)
{
    if (currentTab == Courses) {
        selectedEmployeeId = person;
        CallWapperFunction("RefreshSelectedEmployeeForAssignment");
    } else if (Applicant(person)) {
        selectedApplicant = person;
        CallWapperFunction("RefreshEmployees");
    }
}

void LaborMarketFrame::HandleHireTempLaborMsg(int person)
{
    log(UserBehaviorType::cityBuilding2HireTemp);
    const GoodsItem *offer = Applicant(person);
    if (!offer || person != selectedApplicant)
        return;
    const Character &one = *Game::World()->GetCharacterByID(person);
    UIUtil::ShowCommonDialog(Texts::Get("jobs_askHire", {one.GetFullName(), QString::number(offer->price1)}),
                             [this, person] { Hire(person); }, {});
}

void LaborMarketFrame::Hire(int person)
{
    constexpr int greeting = 8006;
    const GoodsItem *offer = Applicant(person);
    if (!offer || !Game::User<UserEmployees>()->EmployTemp(person, offer->price1, -1))
        return;
    log(UserBehaviorType::cityBuilding2HireTempDone);
    std::erase_if(Game::Market()->GetShop(shopBuilding)->goods,
                  [person](const GoodsItem &goods) { return goods.type == person; });
    selectedApplicant = 0;
    OpenSlot::SaveAll();
    CallWapperFunction("RefreshEmployees");
    UIUtil::ShowNPCDialog(greeting, person);
}

void LaborMarketFrame::HandleRefreshTempLaborMsg()
{
    const int price = GameConfig::manaCostForRefreshTempLabor;
    UIUtil::ShowCommonDialog(Texts::Get("jobs_askOthers", {QString::number(price)}),
                             [this, price] {
                                 Purchase::Pay({.diamonds = price}, [this] {
                                     selectedApplicant = 0;
                                     Game::Market()->RefreshLaborShop(shopBuilding, true);
                                     Redraw("RefreshEmployees")();
                                 });
                             },
                             {});
}

void LaborMarketFrame::HandleConfirmChooseExistingEmployeeMsg()
{
    const Character *one = Game::World()->GetCharacterByID(selectedEmployeeId);
    if (currentTab != Courses || currentTrainType == StaffTraining::Study || !one)
        return;
    if (const QString refusal = StaffTraining::WhyNot(*one, currentTrainType); !refusal.isEmpty())
        return UIUtil::ShowToast(refusal);
    UIUtil::ShowCommonDialog(
        Texts::Get("course_ask",
                   {QString::number(GameConfig::manaCoefForTrain), QString::number(GameConfig::dayCoefForTrain)}),
        [this, course = currentTrainType] {
            StaffTraining::Begin(selectedEmployeeId, course, Redraw("OnSelectedTrainType", course));
        },
        {});
}

void LaborMarketFrame::HandleClickSkillMsg(int trait)
{
    const Character *one = Game::World()->GetCharacterByID(selectedEmployeeId);
    const SkillConfig *skill = Game::GDHolder()->GetSkillConfig(trait);
    if (currentTab != Courses || currentTrainType != StaffTraining::Study || !one || !skill)
        return;
    if (const QString away = StaffTraining::WhyAway(*one); !away.isEmpty())
        return UIUtil::ShowToast(away);
    const SkillConfig *next = StaffTraining::NextLevel(trait);
    if (!next)
        return UIUtil::ShowToast(Texts::Get("course_highest"));
    UIUtil::ShowCommonDialog(
        Texts::Get("course_askStudy",
                   {skill->Name(), QString::number(next->level), QString::number(StaffTraining::PriceOf(*skill)),
                    QString::number(StaffTraining::DaysOf(*skill))}),
        [this, trait] {
            StaffTraining::BeginStudy(selectedEmployeeId, trait,
                                      Redraw("OnSelectedTrainType", int(StaffTraining::Study)));
        },
        {});
}

void LaborMarketWrapper::changeType(int tab)
{
    openType = tab;
    if (tab == LaborMarketFrame::Applicants)
        RefreshEmployees();
    else
        OnSelectedTrainType(LaborMarketFrame::Instance->currentTrainType = StaffTraining::Study);
}

void LaborMarketWrapper::RefreshEmployees()
{
    const LaborMarketFrame &frame = *LaborMarketFrame::Instance;
    priceOfOthers = GameConfig::manaCostForRefreshTempLabor;
    applicants.clear();
    applicant = frame.selectedApplicant;
    wage = 0;
    for (const GoodsItem &offer : frame.TempLabors()) {
        const PeopleConfig *person =
            frame.Applicant(offer.type) ? Game::GDHolder()->GetPeopleConfig(offer.type) : nullptr;
        if (!person)
            continue;
        HireRow row{.id = offer.type,
                    .person = PersonRow::Of(*Game::World()->GetCharacterByID(offer.type)),
                    .facts = FactsRow::Of(*person),
                    .skills = SkillRow::AllOf(*person)};
        row.person.selected = offer.type == applicant;
        row.facts.salary =
            Texts::Get("jobs_wage", {QString::number(offer.price1), QString::number(GameConfig::tempLaborWorkingDays)});
        applicants << row;
        if (row.person.selected)
            wage = offer.price1;
    }
    counted = Texts::Get("jobs_count", {QString::number(applicants.size())});
    emit changed();
}

void LaborMarketWrapper::OnSelectedTrainType(int type)
{
    courses.clear();
    for (int id = 0; id < StaffTraining::CourseCount; ++id)
        courses << ItemRow{.id = id,
                           .object = "course_" + QString::number(id),
                           .icon = "Atlas/Common/course_" + QString::number(id),
                           .name = StaffTraining::NameOf(id),
                           .ribbon = StaffTraining::Trainee(id) ? Texts::Get("course_taken") : QString(),
                           .selected = id == type};
    choosing = false;
    RefreshCurrentTrainType(type);
}

void LaborMarketWrapper::RefreshCurrentTrainType(int type)
{
    course = StaffTraining::NameOf(type);
    about = GameConfig::manageTrainTypesDesc(type);
    const Character *one = StaffTraining::Trainee(type);
    trainee = one ? QVariant(PersonRow::Of(*one)) : QVariant();
    daysLeft = one ? Texts::Get("course_running", {QString::number(one->specialStatusDaysLeft)}) : QString();
    progress.clear();
    if (const SkillConfig *trait = one && type == StaffTraining::Study
            ? Game::GDHolder()->GetSkillConfig(one->manageSkillInTrainning)
            : nullptr) {
        daysLeft = Texts::Get("course_studying", {trait->Name(), QString::number(one->specialStatusDaysLeft)});
        if (const SkillConfig *next = StaffTraining::NextLevel(trait->id))
            progress = levelOf(*trait) + "\n↓\n" + levelOf(*next);
    }
    emit changed();
}

void LaborMarketWrapper::OnClickTrainBtn()
{
    choosing = !choosing;
    LaborMarketFrame::Instance->selectedEmployeeId = 0;
    RefreshSelectedEmployeeForAssignment();
}

void LaborMarketWrapper::RefreshSelectedEmployeeForAssignment()
{
    const LaborMarketFrame &frame = *LaborMarketFrame::Instance;
    study = frame.currentTrainType == StaffTraining::Study;
    pupil = {};
    pupilStatus.clear();
    pupilSkills.clear();
    pupilTraits.clear();
    staff.clear();
    for (const Character *one : StaffTraining::Staff()) {
        PersonRow row = PersonRow::Of(*one);
        row.selected = one->characterID == frame.selectedEmployeeId;
        const QString status = UIUtil::GetCharacterStatusString(one->specialStatus, one->specialStatusDaysLeft);
        row.note = one->CanMove() ? status : UIUtil::Highlighted(status);
        staff << row;
        if (!row.selected)
            continue;
        pupil = row;
        pupilStatus = row.note;
        QStringList names;
        for (const int id : one->manageSkills)
            if (const SkillConfig *trait = Game::GDHolder()->GetSkillConfig(id)) {
                names << trait->Name();
                SkillRow chip = SkillRow::Of(*trait, int(pupilSkills.size()));
                chip.idle = !StaffTraining::NextLevel(id);
                pupilSkills << chip;
            }
        pupilSpecials = Texts::Get("course_traits", {names.isEmpty() ? Texts::Get("none") : names.join('/')});
        for (const QVariant &trait : TraitRow::AllOf(*one))
            if (const int type = trait.value<TraitRow>().type; type == 1 || type == 3)
                pupilTraits << trait;
    }
    emit changed();
}

#include "moc_LaborMarketFrame.cpp"
