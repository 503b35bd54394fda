#pragma once
#include <QPointer>
#include <QQuickItem>

// Holds the scene that is shown: one QML file of scenes/ at a time. What must survive a scene change lives beside it
// under stage(): "UI Root", the camera's sight, a switching mask.
class SceneHost : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit SceneHost(QQuickItem *parent = nullptr);
    ~SceneHost() override;

    // All null when the game runs without a window; loads then end with their frame and show nothing.
    static SceneHost *instance();
    static QQuickItem *scene();
    static QQuickItem *stage();
    static QQuickItem *uiRoot(); // "UI Root"
    static QQuickItem *find(const QString &name); // anywhere on the stage, hidden ones included

    static bool exists(const QString &sceneName);
    static void load(const QString &sceneName); // takes the place of the current scene at the end of the frame
    static bool isLoading();
    static void swap(); // App's, at the end of the frame

private:
    QPointer<QQuickItem> m_scene;
};
