#pragma once
#include <QObject>
#include <QQmlEngine>
#include <QVariantList>

// The page of the player's home: five rooms, furnished one after the other.
class DecorationPage : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(QVariantList rooms MEMBER rooms NOTIFY changed) // {name, owned, pieces, open}
    Q_PROPERTY(QString stamina MEMBER steminaRecoveryTime NOTIFY staminaChanged) // until the next point
public:
    using QObject::QObject;
    static int PiecesOwned(int room);
    void Refresh();
    void UpdateStamina(); // each frame while the page is open

signals:
    void changed();
    void staminaChanged();

private:
    QVariantList rooms;
    QString steminaRecoveryTime;
};
