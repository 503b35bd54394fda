#pragma once
#include "people/avatar/roleImageTesselNew.h"
#include <QObject>
#include <QQmlEngine>

// The page of the player's own person.
class PlayerPage : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(PersonLook person READ Person NOTIFY changed)
    Q_PROPERTY(int mood MEMBER mood NOTIFY changed)
    Q_PROPERTY(QString playerName MEMBER playerName NOTIFY changed)
    Q_PROPERTY(QString favouriteFood MEMBER favouriteFood NOTIFY changed)
    Q_PROPERTY(QString favouriteFoodPicture MEMBER favouriteFoodPicture NOTIFY changed)
    Q_PROPERTY(int charm MEMBER charm NOTIFY changed)
    Q_PROPERTY(int strength MEMBER strength NOTIFY changed)
    Q_PROPERTY(int cookScore MEMBER cookScore NOTIFY changed)
    Q_PROPERTY(int foodExp MEMBER foodExp NOTIFY changed)
    Q_PROPERTY(QString training MEMBER training NOTIFY trainingChanged) // time left; empty: none runs
public:
    using QObject::QObject;
    void Refresh();
    void UpdateTraining(); // each frame

signals:
    void changed();
    void trainingChanged();

private:
    PersonLook Person() const { return person; }

    PersonLook person;
    int mood = 0;
    QString playerName;
    QString favouriteFood;
    QString favouriteFoodPicture;
    int charm = 0;
    int strength = 0;
    int cookScore = 0;
    int foodExp = 0;
    QString training;
};
