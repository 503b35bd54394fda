#include "data/GameServer.h"
#include "data/records/ServerRecords.h"
#include "design/GameConfig.h"
#include "engine/files/Settings.h"
#include "online/HttpHandler.h"
#include "online/HttpSender.h"
#include "support/HeadlessGame.h"
#include "support/NewPlayer.h"
#include "support/SmallServer.h"
#include "support/Suite.h"

class ServerTest : public QObject
{
    Q_OBJECT
    std::unique_ptr<HeadlessGame> game;
    std::unique_ptr<SmallServer> server;
    Ear ear;
    int covered = 0, uncovered = 0; // by the busy overlay

    PBViewUser &player() { return *Game::User()->viewUser; }
    bool isAnswered(int times = 1)
    {
        return QTest::qWaitFor([&] { return uncovered >= times; }, 5000);
    }

private slots:
    void initTestCase()
    {
        HttpHandler::OnBusy.add([this](const QString &text) { ++(text.isEmpty() ? uncovered : covered); });
    }
    void init()
    {
        game = std::make_unique<HeadlessGame>();
        game->runUntil([] { return Game::GDHolder()->GetShopConfig(40003) && App::TimeClock(); });
        NewPlayer::begin();
        server = std::make_unique<SmallServer>();
        GameConfig::officalServerURL = server->url();
        App::Game()->bOfflineMode = false;
        HttpSender::Connect();
        HttpSender::sessionId.clear();
        HttpSender::timeLastConnection = {};
        WebRequestMgr::longestMs = 400;
        WebRequestMgr::mostBytes = 1 << 16;
        Notices::speaker = &ear;
        ear.heard.clear();
        player().myCompany.cash = 1000;
        player().mana = 20;
        covered = uncovered = 0;
    }
    void cleanup()
    {
        GameServer::client = nullptr;
        server.reset();
        game.reset();
    }

    void walletSurvivesEveryServer_data()
    {
        QTest::addColumn<QByteArray>("answer");
        QTest::addColumn<int>("delay");
        QTest::addColumn<int>("coins");
        QTest::addColumn<QString>("told");
        const QByteArray good = R"({"code":200,"coinData":{"c":900,"d":7}})";
        const QString lost = "sys_hint_connectFail";
        QTest::newRow("well") << http(good) << 0 << 900 << "";
        QTest::newRow("slowly") << http(good) << 200 << 900 << "";
        QTest::newRow("too late") << http(good) << 1000 << 1000 << lost;
        QTest::newRow("hangs up") << QByteArray() << 0 << 1000 << lost;
        QTest::newRow("half a reply") << http(good.left(20), "200 OK", 30) << 0 << 1000 << lost;
        QTest::newRow("error page") << http("<html>", "503 Busy") << 0 << 1000 << lost;
        QTest::newRow("page for a reply") << http("<html>") << 0 << 1000 << "sys_hint_serverErrorRelogin";
        QTest::newRow("redirect") << http("", "302 Found") << 0 << 1000 << "sys_hint_serverErrorRelogin";
        QTest::newRow("no totals") << http(R"({"code":200})") << 0 << 1000 << "sys_hint_serverErrorRelogin";
        QTest::newRow("refusal") << http(R"({"code":500,"msg":"no"})") << 0 << 1000 << "sys_hint_serverErrorRelogin";
        QTest::newRow("endless reply") << http(QByteArray(1 << 20, ' ') + good) << 0 << 1000 << lost;
        QTest::newRow("too much") << http(R"({"code":200,"coinData":{"c":1e30}})") << 0 << 2147483647 << "";
    }
    void walletSurvivesEveryServer()
    {
        QFETCH(QByteArray, answer);
        QFETCH(int, delay);
        QFETCH(int, coins);
        QFETCH(QString, told);
        server->answer = answer;
        server->delayMs = delay;
        GameServer::client->UseMoney(100);
        QCOMPARE(covered, 1);
        QVERIFY(isAnswered());
        QTest::qWait(50);
        QCOMPARE(uncovered, 1);
        QCOMPARE(server->asked, QStringList{"useMoney?sessionId=&count=100"}); // asked once, whatever happened
        QCOMPARE(int(player().myCompany.cash), coins);
        QCOMPARE(player().mana, 20);
        QCOMPARE(ear.heard.size(), told.isEmpty() ? 0 : 1);
        if (!told.isEmpty())
            QVERIFY(ear.heard[0].endsWith(Texts::Get(told).remove("{0}")));
    }

    void silenceEnds()
    {
        server->isSilent = true;
        GameServer::client->GetAllMail();
        QVERIFY(isAnswered());
        QCOMPARE(ear.heard, QStringList{Texts::Get("sys_hint_connectFail")});
    }

    void answerForAnotherPlayerChangesNothing()
    {
        server->answer = http(R"({"code":200,"coinData":{"c":5,"d":5}})");
        GameServer::client->AddMoney(5, 1);
        Game::User()->viewUser = PBViewUser::Create();
        player().myCompany.cash = 300;
        QVERIFY(isAnswered());
        QCOMPARE(int(player().myCompany.cash), 300);
    }

    void giftIsAskedForOnce()
    {
        server->answer = http(R"({"code":200})");
        int gifts = 0;
        const int id = HttpHandler::OnGiftCode.add([&](bool isRight) { gifts += isRight; });
        GameServer::client->UseGiftCode("tea & cake+");
        GameServer::client->UseGiftCode("tea & cake+");
        QVERIFY(isAnswered());
        QTest::qWait(50);
        HttpHandler::OnGiftCode.remove(id);
        QCOMPARE(gifts, 1);
        QCOMPARE(server->asked, QStringList{"useCode?sessionId=&code=tea%20%26%20cake%2B"});
    }

    void lettersAreSortedAndEmptied()
    {
        server->answer = http(R"({"code":200,"mailArr":[{"mailId":1,"hasRead":2,"createtime":36000},
            {"mailId":2,"createtime":32400},{"mailId":3,"createtime":1e300,"attachmentId":1,"attachmentCount":9}]})");
        GameServer::client->GetAllMail();
        QVERIFY(isAnswered());
        const auto &mails = Game::User()->allMails;
        QCOMPARE(mails.size(), size_t(3));
        QCOMPARE(mails[0]->mailId, 3);
        QCOMPARE(mails[2]->mailId, 1);

        int emptied = 0;
        const int id = HttpHandler::OnMailAttachmentGot.add([&](int mail) { emptied = mail; });
        server->answer = http(R"({"code":200,"coin":1009,"diamond":20})");
        GameServer::client->ReadMail(-1);
        GameServer::client->GetMailAttachment(3);
        QVERIFY(isAnswered(2));
        HttpHandler::OnMailAttachmentGot.remove(id);
        QCOMPARE(emptied, 3);
        QCOMPARE(int(player().myCompany.cash), 1009);
        QCOMPARE(server->asked.size(), 2);
    }

    void loginGoesOn()
    {
        QString account;
        int notices = -1;
        const int login = HttpHandler::OnTryLoginSuccess.add([&](const QString &id) { account = id; });
        const int notice = HttpHandler::OnGetNoticeDone.add([&](const auto &list) { notices = int(list.size()); });
        server->answer = http(R"({"code":200,"sessionId":"s1","accountId":"a"})");
        GameServer::client->SendTryLogin();
        QVERIFY(isAnswered());
        QCOMPARE(HttpSender::sessionId, "s1");
        QVERIFY(account.startsWith('a') && account.size() > 10);
        QVERIFY(HttpSender::timeLastConnection > DateTime());
        server->answer = http(R"({"code":200})");
        GameServer::client->GetAllNotice();
        QVERIFY(isAnswered(2));
        QCOMPARE(notices, 0);
        QCOMPARE(server->asked[1], "getAllNotice?sessionId=s1");
        server->answer = http(R"({"code":200,"version":"no number"})");
        GameServer::client->SendGetVersion();
        QVERIFY(isAnswered(3));
        HttpHandler::OnTryLoginSuccess.remove(login);
        HttpHandler::OnGetNoticeDone.remove(notice);
    }

    void ranksLeaveOutWhatCannotBeRead()
    {
        std::vector<CookScoreRecord> list;
        const int id = HttpHandler::OnCookScoreRank.add([&](const auto &records, int) { list = records; });
        server->answer = http(R"({"code":200,"rankArr":[{"score":80},{"score":70,"bin":"?"}],"myRank":4})");
        HttpSender::SendGetCookScoreRank(1);
        QVERIFY(isAnswered());
        HttpHandler::OnCookScoreRank.remove(id);
        QCOMPARE(list.size(), size_t(1));
        QCOMPARE(list[0].totalScore, 80);
        QCOMPARE(list[0].playerName, "??");
    }

    void offlineAsksNobody()
    {
        HttpHandler::PerformOfflineMode();
        QVERIFY(!GameServer::client);
    }
};

TEST_SUITE(ServerTest)
#include "server_test.moc"
