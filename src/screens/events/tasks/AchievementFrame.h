#pragma once
#include "engine/scene/SceneItem.h"
#include "gui/frames/GUIFrame.h"
#include <QVariantList>

// All medals, on three pages.
class AchievementFrame : public GUIFrame
{
public:
    explicit AchievementFrame(int frameId);
    void Active() override;

protected:
    void RegisterHandlers() override;
};

class AchievementWrapper : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariantList tabs MEMBER tabs NOTIFY changed)
    Q_PROPERTY(int tab MEMBER tab NOTIFY changed)
    Q_PROPERTY(QVariantList rows MEMBER rows NOTIFY changed)
public:
    using SceneItem::SceneItem;
    Q_INVOKABLE void ShowPage(int page);
    Q_INVOKABLE void RefreshPage();

signals:
    void changed();

private:
    QVariantList tabs;
    int tab = 0;
    QVariantList rows;
};
