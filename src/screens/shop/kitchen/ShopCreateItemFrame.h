#pragma once
#include "data/records/PBViewShop.h"
#include "engine/scene/SceneItem.h"
#include "gui/frames/GUIFrame.h"
#include <QVariantList>

// Makes portions for the bag from the stock of the shop chosen in the shop browser.
class ShopCreateItemFrame : public GUIFrame
{
public:
    explicit ShopCreateItemFrame(int frameId);
    void Active() override;

protected:
    void RegisterHandlers() override;

private:
    void HandleTry2CreateCloseMsg(int dish);
};

class ShopCreateItemWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariantList menu MEMBER menu NOTIFY changed) // RowGroup of PriceRow, with what the stock allows
public:
    using QQuickItem::QQuickItem;
    Q_INVOKABLE void RefreshUI();

signals:
    void changed();

private:
    std::vector<PBViewDish> dishes; // the menu as it was at first: what runs out here stays in sight
    QVariantList menu;
};
