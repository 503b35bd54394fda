#include "engine/scene/Items.h"
#include "player/Script.h"
#include "support/Suite.h"
#include "support/TestStage.h"
#include <QQmlComponent>
#include <QQmlEngine>

class ScriptTest : public QObject
{
    Q_OBJECT

    struct Page : TestStage {
        Page()
        {
            QQmlComponent component(&engine);
            component.setData(R"(
                import QtQuick
                Item {
                    Text { objectName: "label"; text: "<b>Open</b>  today" }
                    Item {
                        objectName: "buttons"; y: 300
                        MouseArea { objectName: "ok"; width: 200; height: 100; onClicked: later.start() }
                        Timer { id: later; interval: 50; onTriggered: note.visible = true }
                    }
                    Text { id: note; objectName: "note"; visible: false; text: "done" }
                    Rectangle {
                        id: ball; objectName: "ball"; y: 600; width: 100; height: 100
                        MouseArea { anchors.fill: parent; drag.target: ball; drag.threshold: 0 }
                    }
                    Item { objectName: "goal"; x: 600; y: 600; width: 100; height: 100 }
                    TextInput { objectName: "name"; y: 900; width: 400; height: 80; text: "old" }
                    MouseArea { objectName: "cover"; y: 1200; width: 400; height: 400; z: 1 }
                    MouseArea { objectName: "covered"; y: 1200; width: 100; height: 100 }
                })",
                              {});
            page.reset(qobject_cast<QQuickItem *>(component.create()));
            page->setParentItem(uiRoot);
            QVERIFY(QTest::qWaitForWindowActive(&window));
        }
        // The problem, or nothing when every step went well.
        QString play(const QString &steps)
        {
            Script script(steps, {});
            for (;;) {
                const Script::Result result = script.frame(1.0 / 60);
                if (result != Script::Going)
                    return script.problem();
                QTest::qWait(1);
            }
        }
        QQmlEngine engine;
        std::unique_ptr<QQuickItem> page;
    };

private slots:
    void playsByRealInput()
    {
        Page page;
        QCOMPARE(page.play("# a comment\n"
                           "text label Open today\n"
                           "tap buttons/ok\n"
                           "until note\n"
                           "drag ball goal\n"
                           "type name 小店 No 1\n"
                           "text name 小店 No 1\n"),
                 QString());
        const QQuickItem *ball = findItem(page.page.get(), "ball");
        QVERIFY((ball->position() - QPointF(600, 600)).manhattanLength() < 10);
    }

    void saysWhatWentWrong_data()
    {
        QTest::addColumn<QString>("steps");
        QTest::addColumn<QString>("problem");
        QTest::newRow("missing") << "wait 0.1\ntap nobody"
                                 << "line 2: tap nobody: there is no nobody";
        QTest::newRow("hidden") << "until note 0.1"
                                << "line 1: until note 0.1: there is no note";
        QTest::newRow("covered") << "tap covered"
                                 << "line 1: tap covered: covered lies under cover";
        QTest::newRow("other text") << "text label Closed"
                                    << "line 1: text label Closed: it says \"Open today\"";
        QTest::newRow("still there") << "gone ball 0.1"
                                     << "line 1: gone ball 0.1: ball is still there";
        QTest::newRow("unknown") << "jump ball"
                                 << "line 1: jump ball: no such step";
    }
    void saysWhatWentWrong()
    {
        QFETCH(QString, steps);
        QFETCH(QString, problem);
        Page page;
        const QString told = page.play(steps);
        QCOMPARE(told.section('\n', 0, 0), problem);
        QVERIFY(told.contains("label \"Open today\"") && !told.contains("\"done\""));
    }
};
TEST_SUITE(ScriptTest)
#include "script_test.moc"
