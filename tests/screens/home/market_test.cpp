#include "data/user/money/Bank.h"
#include "engine/scene/Items.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "gui/frames/ids/Goods.h"
#include "screens/home/BuildState.h"
#include "screens/home/MainUIFrame.h"
#include "screens/home/MainUIFrameWrapper.h"
#include "screens/home/market/buying/BuyItemFrame.h"
#include "shell/states/GameStateMgr.h"
#include "support/Clicks.h"
#include "support/HeadlessGame.h"
#include "support/NewPlayer.h"
#include "support/Suite.h"
#include "support/TestStage.h"
#include <QTest>
#include <numeric>

// The stalls and the bank with the game's own tables.
class MarketTest : public QObject
{
    Q_OBJECT
    TestStage stage;
    HeadlessGame game;

    static PBViewUser &user() { return Game::PlayerRecord(); }
    static Basket &basket() { return Game::Market()->basket; }
    MarketPage &page() const { return *MainUIFrameWrapper::Shown()->Market(); }
    void click(const char *msg, int value = 0)
    {
        game.send(msg, value);
        game.run(0.1);
    }
    void confirm()
    {
        QVERIFY(::click(stage, "btn_confirm"));
        game.run(0.1);
    }
    static int thingsInBag()
    {
        const auto &bag = user().itemsInBag;
        return std::accumulate(bag.begin(), bag.end(), 0, [](int sum, const auto &held) { return sum + held.second; });
    }

private slots:
    void initTestCase()
    {
        QVERIFY(game.runUntil([] { return Game::GUIFrameMgr()->IsRegister(GUIFrameID::TipsFrame); }));
        game.run(3); // the start is over
        Game::GUIFrameMgr()->DeActiveAll();
    }
    void init() { NewPlayer::begin("market"); }

    void bankGivesBothOrNothing()
    {
        const int before = thingsInBag();
        user().mana = 199;
        QVERIFY(!Bank::BuyGiftBox());
        QVERIFY(user().mana == 199 && thingsInBag() == before);
        user().mana = 300;
        QVERIFY(Bank::BuyGiftBox());
        QCOMPARE(user().mana, 100);
        const int things = thingsInBag() - before;
        QVERIFY(things == 7 || things == 8);
        QVERIFY(user().itemsInBag[114003] > 0);

        user().stemina = Game::User()->GetMaxStemina() - 1;
        user().mana = 200;
        QVERIFY(Bank::Exchange(Game::GDHolder()->GetAllIAPItems().back()));
        QCOMPARE(user().stemina, Game::User()->GetMaxStemina() + 19);
        QVERIFY(!Bank::Exchange(Game::GDHolder()->GetAllIAPItems().front()));

        const int boxes = user().timesLeftForAdv2Box = 5;
        Bank::OpenAdvertGiftBox();
        QVERIFY(user().itemsInBag[117004] > 0 && user().timesLeftForAdv2Box == boxes - 1);
    }

    void stallsKeepTheBasketAndItsShop()
    {
        enum { oranges = 32017, watermelons = 32021, milk = 32031, mangoes = 32016 };
        enum Stall { ingredients, books };
        const PBViewShop &second = *Game::User()->CreateNewShop(40004, false, "面包");
        Game::GameStateMgr()->SwitchThroughLoading(ST_BUILDING, "main");
        QVERIFY(game.runUntil([] { return BuildState::Active() && MainUIFrame::Instance->IsActive(); }));
        game.run(0.3);
        MainUIFrame::GoHome(MainUIFrame::MarketPage);
        game.run(0.1);

        for (const int refused : {watermelons, mangoes}) { // not their season; nobody's recipe
            click("MarketClickItemMsg", refused);
            QVERIFY(!Game::GUIFrameMgr()->IsActive(GUIFrameID::BuyItemFrame));
        }
        basket().DeliverTo(second);
        click("MarketClickItemMsg", oranges);
        QVERIFY(Game::GUIFrameMgr()->IsActive(GUIFrameID::BuyItemFrame));
        click("buyItemMaxMsg");
        QCOMPARE(BuyItemFrame::instance().countToBuy, 40);
        click("buyItemConfirmMsg"); // of no use to a bakery: it asks
        QVERIFY(basket().IsEmpty());
        UIUtil::CloseCommonDialog();
        click("buyItemCancelMsg");

        basket().Put(*Game::Market()->GetIngredientItem(oranges, 1), 5);
        click("ClickMarketMsg", books);
        QVERIFY(!page().property("sellsIngredients").toBool());
        for (const auto &[diamonds, left] : {std::pair{19, 19}, {25, 5}}) {
            user().mana = diamonds;
            click("MarketRefreshMsg");
            confirm();
            QCOMPARE(user().mana, left);
        }
        click("ClickMarketMsg", ingredients);
        QCOMPARE(basket().Pieces(), 5);
        QCOMPARE(basket().DeliveryShop(), &second);

        for (const int thing : {oranges, milk})
            basket().Put(*Game::Market()->GetIngredientItem(thing, 1), 40);
        user().bBargain = true;
        const double rest = user().myCompany.cash - basket().Coins();
        QVERIFY(page().property("bargains").toBool());
        click("DirectBuyItemMsg"); // without the talk
        QCOMPARE(user().myCompany.cash, rest);
        QVERIFY(basket().IsEmpty() && !Game::GUIFrameMgr()->IsActive(GUIFrameID::NPCDialogFrame));
    }
};

TEST_SUITE(MarketTest)
#include "market_test.moc"
