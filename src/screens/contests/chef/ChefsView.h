#pragma once
#include "engine/scene/SceneItem.h"
#include <QVariantList>

// The five cooks of this kind of shop, and what the chosen one is good at.
class ChefsView : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int chosen MEMBER chosen WRITE Choose NOTIFY changed)
    Q_PROPERTY(QVariantList chefs MEMBER chefs NOTIFY changed)
    Q_PROPERTY(QVariantList dishes MEMBER dishes NOTIFY changed)
    Q_PROPERTY(QString score MEMBER score NOTIFY changed) // the player's
    Q_PROPERTY(QString about MEMBER about NOTIFY changed)
public:
    using SceneItem::SceneItem;
    // As far as a cook wants: who was beaten has more to say, who comes later refuses.
    static void Challenge(int personId);
    static int Next(); // to beat

signals:
    void changed();

protected:
    void componentComplete() override;

private:
    void Choose(int person);
    void Refresh();

    int chosen = 0;
    QVariantList chefs;
    QVariantList dishes;
    QString score;
    QString about;
};
