#pragma once
#include <QObject>
#include <QQmlEngine>

// The entry of the program: starts the App once, in the window's second frame so that the first is on the screen at
// once, and passes it the frames and the focus.
class Main : public QObject
{
    Q_OBJECT
    QML_NAMED_ELEMENT(GameMain)
public:
    static inline double speed = 1; // game time for each second of the device
    static inline double frameTime = 0; // when set, each frame takes this long, whatever the device's clock says

    explicit Main(QObject *parent = nullptr);

    Q_INVOKABLE void Frame(double seconds);

    static void Start();
    static void WatchNetwork();
    static void OnFocusGained();
    // A window that can't be seen stands still in silence, and so does a day without the focus.
    static bool FollowWindow();
    static bool CheckNetworkOverTime(); // true: the server session is old, and the player was asked to log in anew
    static void OnConfirmRelogin();

private:
    static bool HasRecentInput();
    enum Reachability { notReachable, throughCarrier, throughLocalNetwork };
    static Reachability reachability();
    static inline Reachability networkStatus = notReachable;

    inline static bool isResting = false;
    int frames = 0;
    double pending = 0;
};
