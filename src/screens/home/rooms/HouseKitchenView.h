#pragma once
#include <QObject>
#include <QQmlEngine>
#include <QVariantList>

// The kitchen of the player's home: what is cooked or studied there, and the list of foods to cook.
class HouseKitchenView : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(bool working MEMBER working NOTIFY changed)
    Q_PROPERTY(QString title MEMBER title NOTIFY changed)
    Q_PROPERTY(QString foodName MEMBER foodName NOTIFY changed)
    Q_PROPERTY(QString icon MEMBER icon NOTIFY changed) // empty: the kitchen is free
    Q_PROPERTY(double progress MEMBER progress NOTIFY progressed)
    Q_PROPERTY(QString timeLeft MEMBER timeLeft NOTIFY progressed)
    Q_PROPERTY(bool choosing MEMBER choosing NOTIFY choosingChanged)
    Q_PROPERTY(QVariantList foods MEMBER foods NOTIFY choosingChanged) // ItemRow
    Q_PROPERTY(int marked MEMBER marked NOTIFY markedChanged)
    Q_PROPERTY(QString effect MEMBER effect NOTIFY markedChanged) // of the marked food
public:
    using QObject::QObject;

    void RefreshKitchenWorking();
    void UpdateProgress(); // each frame while it is seen
    void ShowKitchenFoods2Produce(); // or hides them
    void ClickKitchenFoodItem(int food);
    int Marked() const { return marked; }

signals:
    void changed();
    void progressed();
    void choosingChanged();
    void markedChanged();

private:
    void InitFoods2Produce();

    bool working = false;
    QString title;
    QString foodName;
    QString icon;
    double progress = 0;
    QString timeLeft;
    bool choosing = false;
    QVariantList foods;
    int marked = 0;
    QString effect;
};
