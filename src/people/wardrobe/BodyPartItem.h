#pragma once
#include <QQuickItem>

struct BagItemConfig;

// One piece in a wardrobe, or the entry that takes off what is worn.
class BodyPartItem : public QQuickItem
{
    Q_OBJECT
    QML_NAMED_ELEMENT(BodyPartItemBase)
    Q_PROPERTY(int itemId READ id WRITE setId NOTIFY changed) // 0: take it off
    Q_PROPERTY(QString itemName MEMBER itemName NOTIFY changed)
    Q_PROPERTY(QString icon MEMBER icon NOTIFY changed)
    Q_PROPERTY(bool selected MEMBER selected NOTIFY changed)
public:
    void Initialize(const BagItemConfig *cfg, bool bSelected);

signals:
    void changed();

private:
    int id() const { return itemId; }
    void setId(int id);

    int itemId = 0;
    QString itemName;
    QString icon;
    bool selected = false;
};
