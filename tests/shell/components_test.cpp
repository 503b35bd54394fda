#include "engine/Later.h"
#include "engine/device/Gyroscope.h"
#include "engine/scene/Items.h"
#include "engine/scene/Pose.h"
#include "engine/scene/SceneItem.h"
#include "engine/scene/Tween.h"
#include "support/Suite.h"
#include "support/TestStage.h"
#include <QQmlComponent>
#include <QQmlEngine>

class ComponentsTest : public QObject
{
    Q_OBJECT

    struct Scene : TestStage {
        explicit Scene(const QByteArray &qml) { scene = add(qml); }
        QQuickItem *add(const QByteArray &qml)
        {
            QQmlComponent component(&engine);
            component.setData("import QtQuick\nimport Game\nItem {" + qml + "}", {});
            auto *item = qobject_cast<QQuickItem *>(component.beginCreate(engine.rootContext()));
            if (!item)
                qFatal("%s", qPrintable(component.errorString()));
            item->setParent(host);
            item->setParentItem(host);
            component.completeCreate();
            return item;
        }
        void frame(double seconds)
        {
            SceneItem::startNewOnes();
            SceneItem::updateAll(seconds);
            Later::update(seconds);
            Tween::update(seconds);
            QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        }
        QQuickItem *find(const char *name) { return findItem(stage, name); }

        QQmlEngine engine;
        QQuickItem *scene = nullptr;
    };

private slots:
    void onlyTheFirstImmortalSurvivesItsScene()
    {
        Scene scene(R"(Item { objectName: "first"; Immortal {} })");
        delete scene.scene;
        scene.add(R"(Item { objectName: "second"; Immortal {} })");
        scene.frame(0.1);
        QVERIFY(scene.find("first") && !scene.find("second"));
    }

    void objectsLeaveAfterTheirTime()
    {
        Scene scene(R"(
            Item { objectName: "short"; DestoryAfterTime { duration: 1 } }
            Item { id: faded; objectName: "faded"; HideAfterTime { duration: 1; ta: out }
                   Tween { id: out; kind: Tween.Alpha; from: 1; to: 0; duration: 0.5 } }
            Item { objectName: "once"; DeActiveAfterStart {} })");
        QVERIFY(scene.find("once")->isVisible());
        scene.frame(0.9);
        QVERIFY(scene.find("short") && !scene.find("once")->isVisible());
        scene.frame(0.2);
        QVERIFY(!scene.find("short") && scene.find("faded") && scene.find("faded")->opacity() < 1);
        scene.frame(0.5);
        QVERIFY(!scene.find("faded"));
    }

    void turns()
    {
        Scene scene(R"(
            Item { objectName: "even"; AutoRotate { speed: 10; axis: Qt.vector3d(0, 0, 1) } }
            Item { objectName: "pulse"; AutoRotate { bPulseRotate: true; axis: Qt.vector3d(0, 1, 0) } }
            Item { objectName: "tilted"; GyroController {
                angleMin: Qt.vector3d(-3, -3, 0); angleMax: Qt.vector3d(3, 3, 0) } })");
        const auto angles = [&](const char *name) { return Pose::angles(scene.find(name)); };
        scene.frame(2.9);
        QCOMPARE(angles("even"), QVector3D(0, 0, 29));
        QCOMPARE(angles("pulse"), QVector3D(0, 0, 0));
        Gyroscope::attitude = {260, 100, 0}; // -100 about x: a twentieth of it counts, within the limits
        scene.frame(0.2);
        QCOMPARE(angles("pulse"), QVector3D(0, 180, 0));
        QCOMPARE(angles("tilted"), QVector3D(357, 3, 0));
        Gyroscope::attitude = {};
    }
};
TEST_SUITE(ComponentsTest)
#include "components_test.moc"
