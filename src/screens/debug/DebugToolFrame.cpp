#include "DebugToolFrame.h"
#include "data/DataSysUser.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "data/world/SandboxWorld.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "engine/device/NativeSide.h"
#include "gui/DebugAction.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Common.h"
#include "gui/pieces/Rows.h"
#include "shell/Game.h"

static const FrameClass<DebugToolFrame> tool(GUIFrameID::DebugTool);

namespace
{
void say(const char *key)
{
    UIUtil::ShowToast(Texts::Get(key));
}

struct Input {
    const char *msg;
    const char *name;
    QString (*now)(); // what its field shows at first
    void (*change)(double value);
};

template <int &value> QString shown()
{
    return QString::number(value);
}

template <int &value> void set(double wanted)
{
    value = int(wanted);
    say("debug_changed");
}

Sandbox::WorldEffect &today()
{
    return Game::World()->currentWorldEffect;
}

using Config = GameConfig;
constexpr Input inputs[] = {
    {"DebugChangeMoneyMsg", "cash", [] { return QStringLiteral("100"); },
     [](double coins) {
         Game::PlayerRecord().myCompany.cash = int(coins);
         PlayerEvents::resources();
         say("debug_changed");
     }},
    {"DebugAddSkillMsg", "skill", [] { return QString(); },
     [](double id) {
         if (!Game::GDHolder()->GetSkillConfig(int(id)))
             say("debug_noSkill");
     }},
    {"DebugChangeCustomerBasicWaitDurationMsg", "customerBasicWaitDuration", shown<Config::customerBasicWaitDuration>,
     set<Config::customerBasicWaitDuration>},
    {"DebugChangeTotalTimeForDailyModeMsg", "totalTimeForDailyMode", shown<Config::totalTimeForDailyMode>,
     set<Config::totalTimeForDailyMode>},
    {"DebugChangeCustomerBasicWaitDurationInQueueMsg", "customerBasicWaitDurationInQueue",
     shown<Config::customerBasicWaitDurationInQueue>, set<Config::customerBasicWaitDurationInQueue>},
    {"DebugChangeWEAdditionalFlowMsg", "additionalCustomerFlow",
     [] { return QString::number(today().additionalCustomerFlow); },
     [](double flow) {
         today().additionalCustomerFlow = float(flow);
         say("debug_changed");
     }},
    {"DebugChangeWECustomeSpecialBehaviorMsg", "customerSpecialBehaviorPossibilityThreshold",
     [] { return QString::number(today().customerSpecialBehaviorPossibilityThreshold); },
     [](double percent) {
         today().customerSpecialBehaviorPossibilityThreshold = quint8(int(percent));
         say("debug_changed");
     }},
};
} // namespace

DebugToolFrame::DebugToolFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
}

void DebugToolFrame::RegisterHandlers()
{
    constexpr double most = std::numeric_limits<int>::max();
    On("CloseDebugToolMsg", [this] { Close(); });
    On("DebugLoadMapMsg", [] { NativeSide::instance().call("loadMap"); });
    for (const Input &input : inputs)
        On(input.msg, [&input](const GUIMsg &msg) {
            bool isNumber = false;
            const double value = msg._string.trimmed().toDouble(&isNumber);
            if (isNumber && std::abs(value) <= most)
                input.change(value);
            else
                say("debug_noNumber");
        });
    for (const DebugAction *action : DebugAction::all())
        On(qUtf8Printable(action->msg()), [this, action](const GUIMsg &msg) {
            if (action->isPossible())
                action->run(msg._string);
            Redraw("Init")();
        });
}

void DebugToolFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("Init");
}

void DebugToolWrapper::Init()
{
    inputs.clear();
    for (const Input &input : ::inputs)
        inputs << ItemRow{.object = input.msg, .name = input.name, .note = input.now()};
    std::map<QString, QVariantList> bySubject;
    for (const DebugAction *action : DebugAction::all())
        bySubject[action->subject] << QVariantMap{{"msg", action->msg()},
                                                  {"name", action->name},
                                                  {"possible", action->isPossible()},
                                                  {"on", action->options.isOn && action->options.isOn()},
                                                  {"hasField", action->options.typed != nullptr},
                                                  {"typed", action->options.typed}};
    subjects.clear();
    for (const auto &[subject, actions] : bySubject)
        subjects << QVariantMap{{"name", subject}, {"actions", actions}};
    emit changed();
}

#include "moc_DebugToolFrame.cpp"
