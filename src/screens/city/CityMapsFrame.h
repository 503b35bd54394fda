#pragma once
#include "engine/scene/SceneItem.h"
#include "gui/frames/GUIFrame.h"
#include <QVariantList>

// Lists the town's blocks; a tap on one goes there.
class CityMapsFrame : public GUIFrame
{
public:
    explicit CityMapsFrame(int frameId);

protected:
    void RegisterHandlers() override;
};

class CityMapFrameWrapper : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString city MEMBER city CONSTANT)
    Q_PROPERTY(QVariantList blocks MEMBER blocks CONSTANT) // CategoryRow
    Q_PROPERTY(QVariantList views MEMBER views CONSTANT) // for each block: pictures of up to five of its houses
public:
    explicit CityMapFrameWrapper(QQuickItem *parent = nullptr);
    static QVariantList Blocks(int shown = -1);

private:
    QString city;
    QVariantList blocks;
    QVariantList views;
};
