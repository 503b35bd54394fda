#pragma once
#include "WebRequestMgr.h"
#include "data/DataSysUser.h"
#include "engine/Event.h"
#include <QJsonObject>

struct CookScoreRecord;
struct DailyInstanceRecord;

// How a failure is told.
enum class Report {
    Nothing,
    ConnectToast,
    ConnectDialog,
    ConnectRetry, // on the login screen its button logs in again
    ErrorToast,
    ErrorDialog,
    Relogin,
    Message, // in the server's own words
    LoginRefused,
    WalletRefused,
    GiftRefused,
    CloudSaveUnread,
    MigrateFailed,
};

// One kind of question to the game server, and what its answer does.
struct ServerRequest {
    enum Contact { Unseen, Understood, Answered }; // which answers count as a contact with the server

    const char *path;
    const char *busyText; // null: the player goes on meanwhile
    bool closesBusy;
    Report onConnection; // no answer, or a status that says error
    Report onStatus; // another status than 200
    Report onCode; // the server says no, or nothing that can be read
    Contact contact;
    bool isOfPlayer; // an answer that comes after the player has left changes nobody else
    bool repeats; // the same question again is another one
    std::vector<const char *> needs; // numbers without which a yes is none
    void (*onSuccess)(const QJsonObject &json, const WebRequestMgr::Fields &asked);
};

namespace HttpHandler
{
const ServerRequest &Request(const QString &path);
WebRequestMgr::Done Answer(const ServerRequest &request, const WebRequestMgr::Fields &asked);
void PerformOfflineMode();
void Go2OfflineMode(); // asks first

// What screens do with the answers
using Slots = std::vector<DataSysUser::SaveSlotInfo>;
using NoticeTexts = std::vector<std::pair<QString, QString>>; // title and text
inline Event<QString> OnBusy; // the key of its text; empty: over
inline Event<> OnRelogin;
inline Event<> OnOffline;
inline Event<QString> OnTryLoginSuccess; // the account
inline Event<> OnLoginFailed;
inline Event<int> OnFangChenMiResult;
inline Event<> OnBindChannelSuccess;
inline Event<Slots> OnGetAllCharsOk;
inline Event<int, QString> OnGetCharBinOk; // slot, save
inline Event<int, int, int, QString> OnCreateCharOk; // slot, diamonds, coins, id
inline Event<int> OnDeleteCharOk;
inline Event<int> OnSelectCharOk;
inline Event<QString> OnGetVersionOk;
inline Event<DateTime> OnServerTime;
inline Event<NoticeTexts> OnGetNoticeDone;
inline Event<> OnMailList;
inline Event<int> OnMailAttachmentGot;
inline Event<int> OnSingleMailDeleted;
inline Event<bool> OnGiftCode; // it was right
inline Event<QString, QString> OnOrderOpened; // product, order
inline Event<QString> OnOrderClosed; // order
inline Event<int, int, std::vector<DailyInstanceRecord>, int> OnCafeRank; // kind, shop type, list, own place
inline Event<std::vector<CookScoreRecord>, int> OnCookScoreRank; // list, own place
} // namespace HttpHandler
