#pragma once
#include <QObject>
#include <QQmlEngine>
#include <QVariantList>

// The page of the company: who works for the player, in which shops, and whether somebody new is being looked for.
class CompanyPage : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(QString staffCount MEMBER staffCount NOTIFY changed)
    Q_PROPERTY(QVariantList staff MEMBER staff NOTIFY changed) // {id, name, person, emotion, mood, salary}
    Q_PROPERTY(QVariantList shops MEMBER shops NOTIFY changed) // {id, name, picture, level, stars, income}
    Q_PROPERTY(QString recruiting MEMBER recruiting NOTIFY recruitingChanged)
public:
    using QObject::QObject;
    void InitAllEmployees();
    void InitAllShops();
    void UpdateRecruiting(); // each frame while the page is open

signals:
    void changed();
    void recruitingChanged();

private:
    QString staffCount;
    QVariantList staff;
    QVariantList shops;
    QString recruiting;
};
