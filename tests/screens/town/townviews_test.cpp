#include "engine/Random.h"
#include "engine/scene/Items.h"
#include "engine/scene/Template.h"
#include "gui/pieces/Rows.h"
#include "screens/dice/DFWMgr.h"
#include "screens/townspeople/testRigidHairChar.h"
#include "screens/townspeople/testSandbox.h"
#include "support/HeadlessGame.h"
#include "support/NewPlayer.h"
#include "support/Suite.h"
#include "support/TestStage.h"
#include <QTest>

// What only the gallery shows: a new town from its blocks to its people, and the dice board.
class TownViewsTest : public QObject
{
    Q_OBJECT
    TestStage stage;

private slots:
    void dice()
    {
        HeadlessGame game(HeadlessGame::Bare);
        QQuickItem *page = Template::instantiate("DiceBoard", stage.uiRoot);
        auto *board = qobject_cast<DFWMgr *>(findItem(page, "board"));
        QVERIFY(board);
        QCOMPARE(findItem(board, "mapGrids")->childItems().size(), 80);
        QVERIFY(findItem(board, "1") && findItem(board, "80"));
        board->moveStepLeft = 2;
        board->Move();
        QCOMPARE(board->playerGridIdx, 79);
        board->TurnRound();
        board->Move();
        QCOMPARE(board->playerGridIdx, 0);

        board->moveStepLeft = 6;
        board->PlayerMove();
        board->StopMove();
        board->Advance(9);
        QCOMPARE(board->moveStepLeft, 6);
        board->PlayerMove();
        double seconds = 0;
        for (; board->IsMoving(); seconds += 1. / 60)
            board->Advance(1. / 60);
        QCOMPARE(board->playerGridIdx, 6);
        QVERIFY(seconds > 3 && seconds < 3.3);
        destroyItem(page);
    }

    void pushes()
    {
        testRigidHairChar body;
        const auto place = [&] { return body.property("place").toPointF(); };
        body.Push(1, 0);
        body.Turn(-1);
        for (int i = 0; i < 60; ++i)
            body.Advance(1. / 60);
        QVERIFY(place().x() > 1 && place().y() == 0 && body.property("heading").toDouble() < 0);
        for (int i = 0; i < 600; ++i) {
            body.Push(0, 1);
            body.Advance(1. / 60);
            QVERIFY(std::abs(place().y()) <= testRigidHairChar::edge);
        }
    }

    void town()
    {
        HeadlessGame game;
        NewPlayer::begin();
        testSandbox::settle = {};
        const auto browse = [&] {
            QQuickItem *page = Template::instantiate("TownBrowser", stage.uiRoot);
            game.run(0.1);
            return page;
        };
        const auto viewOf = [](QQuickItem *page) { return qobject_cast<testSandbox *>(page->childItems().front()); };
        QQuickItem *page = browse();
        QVERIFY(viewOf(page)->property("blocks").toStringList().isEmpty());
        destroyItem(page);

        testSandbox::settle = [](Sandbox::World &world) {
            Random::seed(1); // the view seeds by the clock, and one town in hundreds has no wishes to compare
            TestTown(world, 20, 10);
        };
        page = browse();
        testSandbox &view = *viewOf(page);
        QCOMPARE(view.property("blocks").toStringList().size(), 2);
        view.ShowBlock(1);
        QCOMPARE(view.property("people").toStringList().size(), 10);
        view.ShowCharacter(0);
        QVERIFY(view.property("words").toStringList().size() >= 3);
        const QVariantList needs = view.property("needs").toList();
        QVERIFY(!needs.front().value<RowGroup>().rows.isEmpty());
        const QVariantList wishes = needs.back().value<RowGroup>().rows;
        QVERIFY(wishes.front().value<ItemRow>().mark == "√" && wishes.back().value<ItemRow>().mark.isEmpty());
        testSandbox::settle = {};
        destroyItem(page);
    }
};

TEST_SUITE(TownViewsTest)
#include "townviews_test.moc"
