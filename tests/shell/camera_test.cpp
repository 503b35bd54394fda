#include "engine/scene/Tween.h"
#include "shell/camera/NormalCamAI.h"
#include "shell/camera/TweenableCamera.h"
#include "support/Suite.h"

class CameraTest : public QObject
{
    Q_OBJECT

    // Looks down at the ground at 45 degrees, at the point (x, 0, 0).
    static NormalCamAI &lookAt(GameCamera &camera, float x)
    {
        camera.SetCorvaneCamera(new SceneCamera);
        camera.RegisterAI(std::make_unique<NormalCamAI>(1));
        NormalCamAIParam param;
        param.positon = {x, 10, -10};
        param.rotation = QQuaternion::fromEulerAngles(45, 0, 0);
        param.movingIn = false;
        camera.ActiveCameraAI(1, param);
        return static_cast<NormalCamAI &>(*camera.CameraAI());
    }

private slots:
    void pansSlowDownOutOfBounds_data()
    {
        QTest::addColumn<float>("x");
        QTest::addColumn<float>("dx");
        QTest::addColumn<float>("moved");
        QTest::newRow("inside") << 0.f << 2.f << 3.f;
        QTest::newRow("5 beyond") << 65.f << 2.f << 0.75f;
        QTest::newRow("10 beyond") << 70.f << 2.f << 0.f;
        QTest::newRow("coming back") << 70.f << -2.f << -3.f;
        QTest::newRow("left") << -65.f << -2.f << -0.75f;
    }
    void pansSlowDownOutOfBounds()
    {
        QFETCH(float, x);
        QFETCH(float, dx);
        QFETCH(float, moved);
        GameCamera camera;
        NormalCamAI &ai = lookAt(camera, x);
        QVERIFY((ai.GetCameraLookAt() - QVector3D(x, 0, 0)).length() < 1e-3);
        ai.CamMove({dx, 0});
        QVERIFY(qAbs(ai.targetPos.x() - x - moved) < 1e-3);
        QCOMPARE(camera.Position().x(), x); // it only records where it would go
        QVERIFY(qAbs(ai.AutoMoveSpeed - qMax(15 * qAbs(moved), 0.5f)) < 1e-2);
        camera.Release();
    }

    void seesBoxesAndPoints()
    {
        GameCamera camera;
        auto *lens = new SceneCamera;
        lens->screen = {1000, 1000};
        lens->orthographic = false;
        lens->fieldOfView = 90;
        camera.SetCorvaneCamera(lens);
        camera.SetCorvaneCamera(lens);
        QCOMPARE(camera.CorvaneCamera(), lens);
        QCOMPARE(camera.WorldToScreenPoint({5, -5, 10}), QVector3D(750, 250, 10));
        QCOMPARE(camera.ScreenToWorldPoint({750, 250, 10}), QVector3D(5, -5, 10));
        const QVector3D projected =
            (camera.ProjectionMatrix() * camera.WorldToCameraMatrix()).map(QVector3D(5, -5, 10));
        QVERIFY(qAbs(projected.x() - 0.5f) < 1e-5 && qAbs(projected.y() + 0.5f) < 1e-5);
        QCOMPARE(camera.ClipWorldPos({-20, 20, 10}), GameCamera::CLIP_LEFT | GameCamera::CLIP_TOP);
        QVERIFY(camera.IsAABBVisible({{-10, 0, 10}, {2, 2, 2}})); // across the left edge
        QVERIFY(!camera.IsAABBVisible({{-20, 0, 10}, {2, 2, 2}}));
        QVERIFY(!camera.IsAABBVisible({{0, 0, 10}, {2, 0, 2}}));
        camera.Release();
    }

    void unknownBehavioursChangeNothing()
    {
        GameCamera camera;
        NormalCamAI &ai = lookAt(camera, 0);
        QTest::ignoreMessage(QtDebugMsg, "unknown cam ai: 7");
        camera.ActiveCameraAI(7, {});
        QCOMPARE(camera.CameraAI(), &ai);
        QCOMPARE(ai.tanLookDownAngle, 1.f);
        camera.SetPosition({0, 0, 0});
        ai.CalculateTanLookDownAngle();
        QVERIFY(ai.tanLookDownAngle == 0 && ai.recosLookDownAngle == 1);
        camera.Release();
    }

    void zoomingInStartsSlowly()
    {
        TweenableCamera camera;
        camera.StartZoomIn();
        QCOMPARE(camera.orthographicSize, 20.f);
        Tween::update(0.5);
        QVERIFY(camera.orthographicSize > 19.8f); // slowly at first
        Tween::update(0.5);
        QCOMPARE(camera.orthographicSize, 16.f);
    }
};
TEST_SUITE(CameraTest)
#include "camera_test.moc"
