#pragma once
#include "gui/frames/GUIFrame.h"
#include <QVariantList>

// Once a month: the stars of the player's shops and of the rivals.
class CafeStarResultFrame : public GUIFrame
{
public:
    explicit CafeStarResultFrame(int frameId);
    void Active() override;
    void OnActivated() override;

protected:
    void RegisterHandlers() override;

private:
    void HandlerBtnCloseMsg();
    bool isOver = false; // the month was ended; the button may be tapped twice
};

class CafeStarResultWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariantList cafes MEMBER cafes NOTIFY changed) // RowGroup of ShopRow, by stars
public:
    using QQuickItem::QQuickItem;
    Q_INVOKABLE void ShowResult();

signals:
    void changed();

private:
    QVariantList cafes;
};
