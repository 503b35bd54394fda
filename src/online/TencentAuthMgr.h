#pragma once
#include <QString>
#include <functional>
#include <optional>

// QQ, reached through the phone's running app.
class TencentAuthMgr
{
public:
    struct Activity {
        std::function<void()> LoginAndSend; // answers at QQLoginStatus
        std::function<bool(const QString &key)> TryJoinQQGroup;
    };
    inline static std::optional<Activity> currentActivity; // filled in by a phone build

    static void Init(); // once the player has agreed
    static void QQAuth();
    static bool TryJoinGroup();

    static void QQLoginStatus(const QString &openId);
    static void FromAndroid(const QString &content);

private:
    static bool isThere();
    inline static const Activity *_ajc = nullptr;
};
