// The gallery's pages open without a warning, and none of the game's covers is missing there.
#include "engine/scene/Items.h"
#include "engine/scene/Template.h"
#include "shell/StringResMgr.h"
#include "support/HeadlessGame.h"
#include "support/Suite.h"
#include "support/TestStage.h"
#include <QDirIterator>

class GalleryTest : public QObject
{
    Q_OBJECT
    TestStage stage;
    HeadlessGame game{HeadlessGame::Bare};

private slots:
    void initTestCase() { App::StringResCtrl()->InitStringConfByJson(); }

    void everyPageOpens()
    {
        QTest::failOnWarning(QRegularExpression(".*"));
        for (const char *page :
             {"Gallery", "Numbers", "Lists", "Covers", "Pieces", "Pages", "Chooser", "People", "Legacy"}) {
            QQuickItem *item = Template::instantiate(page, stage.uiRoot);
            QVERIFY(item);
            game.run(0.5);
            destroyItem(item);
        }
    }

    void showsEveryDialogToastAndTransition()
    {
        const QString folder = ":/qt/qml/Game/gui/";
        QString all; // a layout that another one is built of is no cover by itself
        QStringList covers;
        for (const char *kind : {"dialogs", "toasts", "transitions"}) {
            QDirIterator files(folder + kind, {"*.qml"}, QDir::Files);
            while (files.hasNext()) {
                QFile file(files.next());
                QVERIFY(file.open(QIODevice::ReadOnly));
                all += file.readAll();
                covers << kind + QString("/") + QFileInfo(file).completeBaseName();
            }
        }
        QVERIFY(covers.size() > 15);
        QFile page(folder + "gallery/Covers.qml");
        QVERIFY(page.open(QIODevice::ReadOnly));
        const QString shown = page.readAll();
        for (const QString &cover : covers)
            if (!all.contains(cover.section('/', -1) + " {"))
                QVERIFY2(shown.contains('"' + cover + '"'), qPrintable(cover));
    }
};
TEST_SUITE(GalleryTest)
#include "gallery_test.moc"
