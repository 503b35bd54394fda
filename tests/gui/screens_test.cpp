// Opens every screen of the game by itself; a new screen needs nothing here.
// SHOTS=folder keeps a picture of each, as on a phone (run it with a display for soft shadows).
#include "engine/scene/Items.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "support/HeadlessGame.h"
#include "support/NewPlayer.h"
#include "support/Suite.h"
#include "support/TestStage.h"

namespace
{
QStringList complaints;
QtMessageHandler before;

void listen(QtMsgType type, const QMessageLogContext &context, const QString &message)
{
    if (type == QtWarningMsg || type == QtCriticalMsg)
        complaints << message;
    before(type, context, message);
}

void findMissingTexts(const QQuickItem *item)
{
    const QString text = item->property("text").toString();
    if (item->isVisible() && text.contains("do not exist"))
        complaints << text;
    for (const QQuickItem *child : item->childItems())
        findMissingTexts(child);
}
} // namespace

class ScreensTest : public QObject
{
    Q_OBJECT
    TestStage stage;
    HeadlessGame game;

private slots:
    void initTestCase()
    {
        QVERIFY(game.runUntil([] { return Game::GUIFrameMgr()->IsRegister(GUIFrameID::TipsFrame); }));
        NewPlayer::begin();
        game.run(5); // the loading frame goes, and the first toasts
        QTest::qWait(100); // the first sound looks for a device
    }

    void everyScreenOpens_data()
    {
        QTest::addColumn<int>("id");
        const GUIFrameMgr &mgr = *Game::GUIFrameMgr();
        for (int id = 1; id <= 1000; ++id)
            if (mgr.IsRegister(id))
                QTest::addRow("%s", qPrintable(mgr.GUIFrameBuilder().GetGuiAssetInfo(id))) << id;
    }

    void everyScreenOpens()
    {
        QFETCH(int, id);
        GUIFrameMgr &mgr = *Game::GUIFrameMgr();
        complaints.clear();
        before = qInstallMessageHandler(listen);

        mgr.Active(id);
        game.run(0.1);
        const bool isOpen = mgr.GetFrame(id)->Root();
        QTest::qWait(qEnvironmentVariableIsSet("SHOTS") ? 1000 : 50);
        game.run(0.5);
        findMissingTexts(stage.uiRoot);
        if (const QString folder = qEnvironmentVariable("SHOTS"); !folder.isEmpty())
            stage.window.grabWindow().save(QStringLiteral("%1/%2.png").arg(folder).arg(id));
        mgr.DeActive(id);
        UIUtil::CloseCommonDialog();
        game.run(0.5);

        qInstallMessageHandler(before);
        QVERIFY2(isOpen, "it has no layout");
        QVERIFY2(complaints.isEmpty(), qPrintable(complaints.join('\n')));
        QVERIFY(!mgr.IsActive(id));
    }
};
TEST_SUITE(ScreensTest)
#include "screens_test.moc"
