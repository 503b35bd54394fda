#pragma once
#include "engine/scene/SceneItem.h"

// The player's coins and diamonds as two texts, wherever a layout wants them.
class ResInfoItem : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString cash READ cash NOTIFY changed)
    Q_PROPERTY(QString rep READ rep NOTIFY changed)
public:
    explicit ResInfoItem(QQuickItem *parent = nullptr);
    static QString cash();
    static QString rep();

signals:
    void changed();
};
