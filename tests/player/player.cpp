// Plays the real game as a person would: the program's own entry and window, driven by window events.
// Game time and animations advance frame by frame, as fast as the machine allows.
#include "Screen.h"
#include "Script.h"
#include "day/BattleMgr.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "gui/frames/ids/Day.h"
#include "online/purchases/IAPMgr.h"
#include "shell/states/GameStateMgr.h"
#include "support/Clockwork.h"
#include "support/NewPlayer.h"
#include "support/NewShop.h"
#define main playGame
#include "../../src/main.cpp"
#undef main
#include "engine/device/TimeSource.h"
#include <QElapsedTimer>
#include <QFile>
#include <QTemporaryDir>
#include <QTimer>

namespace
{
constexpr double frameSeconds = Clockwork::frameSeconds;

// Straight to a business day of a new player, past the login and the home.
struct DayStart {
    int shopType = 0; // 0: the game starts as it does for players
    bool grown = false;
    bool isOnItsWay = false;
    bool isOpen = false;
    int framesAtLogin = 0; // its screen has opened by then

    bool isOver()
    {
        if (shopType == 0 || isOpen)
            return true;
        GameStateMgr *states = App::Instance() ? Game::GameStateMgr() : nullptr;
        if (!states || !states->ActiveState())
            return false;
        if (states->IsBattleState()) {
            isOpen = BattleMgr::Instance->IsFighting();
            return isOpen || openWithoutDisplay();
        }
        if (!isOnItsWay && states->ActiveState()->ID() == ST_LOGIN && ++framesAtLogin > 10) {
            isOnItsWay = true;
            Lessons::wanted = false;
            NewShop::open(shopType, {1, 1, 2}, grown);
            Game::GUIFrameMgr()->DeActiveAll();
            states->SwitchThroughLoading(ST_BATTLE, QString("ShopLevelType%1Daily").arg(shopType));
        }
        return false;
    }

    static bool openWithoutDisplay()
    {
        if (BattleMgr::Instance->curBattleStatus == BattleStatus_Embattle
            && !Game::GUIFrameMgr()->IsRegister(GUIFrameID::BattleUIFrame))
            BattleMgr::Instance->Fight();
        return false;
    }
};

// Straight to the home of a new player, or of one who has been at it for years.
struct HomeStart {
    QString kind; // empty: the game starts as it does for players
    bool isRich = false; // the edition with purchases, where every payment goes through
    bool isOnItsWay = false;
    bool isAtHome = false;

    bool isOver()
    {
        if (kind.isEmpty() || isAtHome)
            return true;
        GameStateMgr *states = App::Instance() ? Game::GameStateMgr() : nullptr;
        if (!states || !states->ActiveState())
            return false;
        if (!isOnItsWay && states->ActiveState()->ID() == ST_LOGIN) {
            isOnItsWay = true;
            if ((App::Game()->bIAPEnabled = isRich))
                IAPMgr::payment = [](const auto &, const QString &, const IAPMgr::Paid &paid) { paid("paid"); };
            NewPlayer::begin(kind);
            Game::GUIFrameMgr()->DeActiveAll();
            states->SwitchThroughLoading(ST_BUILDING, "main");
        }
        if (!states->IsBuildState())
            return false;
        if (Game::GUIFrameMgr()->IsActive(GUIFrameID::loginFrame))
            Game::GUIFrameMgr()->DeActive(GUIFrameID::loginFrame);
        isAtHome = true; // from here on the steps may lead elsewhere
        return true;
    }
};

struct Player {
    Script script;
    double speed;
    DayStart day;
    HomeStart home;
    int height; // of the window; 0: its own
    Clockwork clockwork{};
    QTimer heartbeat{};
    QElapsedTimer clock{};
    bool isDone = false;

    void start()
    {
        clockwork.install();
        clock.start();
        QObject::connect(&heartbeat, &QTimer::timeout, &heartbeat, [this] { beat(); });
        heartbeat.start(0);
    }

    // Between two beats the window is drawn; while the script only waits, several frames go by for each picture.
    void beat()
    {
        if (!Screen::window() || (speed <= 1 && clock.elapsed() < frameSeconds * 1000 / speed))
            return;
        clock.restart();
        if (height > 0)
            Screen::window()->resize(1080, height);
        int frames = 0;
        do {
            const double seconds = script.isInHurry() ? BattleMgr::frameInterval : frameSeconds;
            Main::frameTime = seconds;
            clockwork.step(seconds);
            if (!day.isOver() || !home.isOver())
                continue;
            const Script::Result result = script.frame(seconds);
            if (result != Script::Going)
                return end(result);
        } while (++frames < int(speed) && script.isWaiting());
    }

    void end(Script::Result result)
    {
        heartbeat.stop();
        clockwork.uninstall();
        isDone = result == Script::Done;
        if (!isDone)
            qCritical("%s", qUtf8Printable(script.problem()));
        QCoreApplication::exit(isDone ? 0 : 1);
    }
};

Player *player = nullptr;

void startPlayer()
{
    player->start();
}
Q_COREAPP_STARTUP_FUNCTION(startPlayer)
} // namespace

// Empty when the game can begin there.
QString complaintAboutStart(const QString &home, const QString &day)
{
    if (!home.isEmpty() && !home.contains('/') && !NewPlayer::homes.contains(home))
        return "no such home; there are " + NewPlayer::homes.keys().join(", ");
    const QStringList shops{"40003", "40004", "40005"};
    return day.isEmpty() || shops.contains(day) ? QString() : "no such shop; there are " + shops.join(", ");
}

int main(int argc, char *argv[])
{
    QCommandLineParser options;
    options.addPositionalArgument("steps", "A file of steps, one a line; - reads the standard input.");
    options.addOption({"shots", "Write pictures below <folder>.", "folder", "."});
    options.addOption({"data", "Keep saves and settings below <folder>; by default they are thrown away.", "folder"});
    options.addOption({"day", "Begin with a business day in a new player's shop of that <type>.", "type"});
    options.addOption({"grown", "That shop has everything that can be bought."});
    options.addOption({"home",
                       "Begin at home: new; risen, with a new level; taught, with lessons; later, when everything is "
                       "open; town, with one around the shop; fair, with full "
                       "pockets too; or year, "
                       "after one, with everything there is.",
                       "when"});
    options.addOption({"purchases", "That home is of the edition that sells things, and every payment goes through."});
    options.addOption({"height", "Of the screen, which is 1080 wide: 1920 to 2520.", "pixels"});
    options.addOption({"seed", "Make other chances.", "number", "1"});
    options.addOption({"language", "Play in zh, tw or en.", "code"});
    options.addOption({"speed", "1: in real time, to look on; more: so many frames for a picture.", "factor", "20"});
    const bool understood = options.parse(QStringList(argv, argv + argc));
    if (!understood || options.positionalArguments().size() != 1) {
        qCritical("%s\n%s", qPrintable(options.errorText()), qPrintable(options.helpText()));
        return 2;
    }
    if (const QString complaint = complaintAboutStart(options.value("home"), options.value("day"));
        !complaint.isEmpty()) {
        qCritical("%s", qPrintable(complaint));
        return 2;
    }
    const QString name = options.positionalArguments().first();
    QFile steps(name);
    if (!(name == "-" ? steps.open(stdin, QIODevice::ReadOnly) : steps.open(QIODevice::ReadOnly))) {
        qCritical("cannot read %s", qPrintable(name));
        return 2;
    }

    qputenv("QSG_RENDER_LOOP", "basic"); // the threaded one brings a clock of its own
    if (!qEnvironmentVariableIsSet("DISPLAY") && !qEnvironmentVariableIsSet("QT_QPA_PLATFORM"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    const QTemporaryDir scratch;
    Player played{Script(QString::fromUtf8(steps.readAll()), {options.value("shots")}),
                  options.value("speed").toDouble(),
                  {options.value("day").toInt(), options.isSet("grown")},
                  {options.value("home"), options.isSet("purchases")},
                  options.value("height").toInt()};
    player = &played;
    Main::frameTime = frameSeconds;
    TimeSource::step(0); // from now on the game's clocks follow its frames

    const QByteArray data = (options.isSet("data") ? options.value("data") : scratch.path()).toLocal8Bit();
    const QByteArray seed = options.value("seed").toLocal8Bit();
    std::vector<QByteArray> words{argv[0], "--data", data, "--seed", seed};
    if (options.isSet("language"))
        words.insert(words.end(), {"--language", options.value("language").toLocal8Bit()});
    std::vector<char *> pointers;
    for (QByteArray &word : words)
        pointers.push_back(word.data());
    int count = int(pointers.size());
    const int result = playGame(count, pointers.data());
    return result == 0 && !played.isDone ? 1 : result;
}
