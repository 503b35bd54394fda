#include "LifeGoal.h"
#include "CreatePlayerRoleFrame.h"
#include "data/DataSysUser.h"
#include "design/GameDesignHolder.h"
#include "design/InstanceConfig.h"
#include "guidance/NewbieGuideMgr.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"

namespace
{
constexpr int opening = 4028;
constexpr int secondQuestion = 4031;

struct Goal {
    int scenario;
    bool asksAgain; // its talk ends in other choices
};
constexpr Goal goals[] = {{4029, false}, {4030, false}, {secondQuestion, true}, {4032, false},
                          {4033, false}, {4034, false}, {opening, true}};
} // namespace

void CreatePlayerRoleFrame::ListenToGoals()
{
    On("DatingDoCmdMsg", [this](const GUIMsg &choice) { ChooseGoal(choice._int); });
    On("CreatePlayerNextDialogMsg", [this] { CallWapperFunction("StartShowNext"); });
    On("CreatePlayerConfirmGoal", [this] { EnterHome(); });
}

void CreatePlayerRoleFrame::ChooseGoal(int goal)
{
    Game::User()->viewUser->grandGoal = selectedGoalId = goal;
    if (goal < 1 || goal > int(std::size(goals)))
        return;
    const auto &[scenario, asksAgain] = goals[goal - 1];
    if (asksAgain)
        CallWapperFunction("ClearChoice");
    CallWapperFunction("StartDialogue", scenario);
    CallWapperFunction("ShowDecideBtn", !asksAgain);
}

void LifeGoalView::showStep(int number)
{
    step = number;
    stepLabel = StringResMgr::GetMutiText("cp_step" + QString::number(number));
    emit stepChanged();
}

void LifeGoalView::ShowStep3()
{
    decideBtnShown = false;
    goalDetailLabel.clear();
    showStep(3);
    ClearChoice();
    StartDialogue(opening);
}

void LifeGoalView::ShowDecideBtn(bool show)
{
    static const std::map<int, QString> texts{
        {1, "人生目标: 赚取[ff0000]1千万[-]资金"},    {2, "人生目标: 习得[ff0000]200种[-]菜品"},
        {4, "人生目标: [ff0000]求婚成功[-]"},         {5, "人生目标: 获得[ff0000]20位[-]好友"},
        {6, "人生目标: 获得[ff0000]10位[-]红颜知己"},
    };
    decideBtnShown = show;
    if (const auto found = texts.find(CreatePlayerRoleFrame::instance()->selectedGoalId); show && found != texts.end())
        goalDetailLabel = found->second;
    emit stepChanged();
}

void LifeGoalView::StartDialogue(int scenario)
{
    scCfg = Game::GDHolder()->ScenarioConfMgr.QueryConfig(scenario);
    stepId = 1;
    StartShowNext();
}

void LifeGoalView::StartShowNext()
{
    if (!scCfg)
        return;
    const auto line = scCfg->ScenarioLines.find(stepId);
    if (line != scCfg->ScenarioLines.end()) {
        dialogLabel = line->second.DialogID;
        ++stepId;
        emit stepChanged();
    } else if (scCfg->ScenarioID == opening) {
        showChoices({"事业", "美食", "都不感兴趣..."}, 1);
    } else if (scCfg->ScenarioID == secondQuestion) {
        showChoices({"家庭", "友谊", "浪漫", "再想想..."}, 4);
        RefreshGuideOption();
    } else {
        InstanceConfig::CreateDailyInstance(*Game::User()->viewUser->myCompany.allShops.front(), false);
        CreatePlayerRoleFrame::instance()->EnterHome();
    }
}

void LifeGoalView::showChoices(const QStringList &texts, int firstId)
{
    choices.clear();
    for (const QString &text : texts)
        choices.append(QVariantMap{{"text", text}, {"id", firstId + int(choices.size())}});
    emit stepChanged();
}

void LifeGoalView::ClearChoice()
{
    choices.clear();
    emit stepChanged();
}

void LifeGoalView::RefreshGuideOption()
{
    guideOptionLabel = Game::NewbieGuideMgr()->bEnable ? "√" : "";
    emit stepChanged();
}
