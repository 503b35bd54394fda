// Each way to play a sound, by its clip's name.
#include "gui/DebugAction.h"
#include "shell/App.h"
#include "shell/SoundControl.h"
#include <QCoreApplication>

namespace
{
constexpr DebugOptions clip{.typed = "snd_win"};
constexpr DebugOptions loop{.typed = "snd_bgm_battle1"};

SoundControl &sounds()
{
    return *App::SndMgr();
}

SoundSource &speaker() // plays the sounds of "From a place"
{
    static auto *source = new SoundSource(QCoreApplication::instance());
    return *source;
}

const DebugAction soundTrials[] = {
    {"Sound", "Play", [](const QString &name) { sounds().Play(name); }, clip},
    {"Sound", "Continuous", [](const QString &name) { sounds().PlayContinuous(name); }, clip},
    {"Sound", "With shield", [](const QString &name) { sounds().PlayWithShield(name); }, clip},
    {"Sound", "Any way", [](const QString &name) { sounds().PlayAnyWay(name); }, clip},
    {"Sound", "If no effect", [](const QString &name) { sounds().PlayIfNoEffect(name); }, clip},
    {"Sound", "Voice", [](const QString &name) { sounds().PlayVoice(name); }, clip},
    {"Sound", "From a place", [](const QString &name) { sounds().Play3DSnd(name, &speaker()); }, clip},
    {"Sound", "Loop", [](const QString &name) { sounds().PlayIfNoEffect(name, true); }, loop},
    {"Sound", "Stop loop", [](const QString &name) { sounds().StopLoop(name); }, loop},
};
} // namespace
