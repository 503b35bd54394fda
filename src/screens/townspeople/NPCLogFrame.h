#pragma once
#include "engine/scene/SceneItem.h"
#include "gui/frames/GUIFrame.h"

// What happened to the person whose page is open.
class NPCLogFrame : public GUIFrame
{
public:
    explicit NPCLogFrame(int frameId);

    void Active() override;

protected:
    void RegisterHandlers() override;
};

class NPCLogWrapper : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList lines MEMBER lines NOTIFY changed)
public:
    using SceneItem::SceneItem;
    Q_INVOKABLE void RefreshUI();

signals:
    void changed();

private:
    QStringList lines;
};
