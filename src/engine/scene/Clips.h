#pragma once
#include "Tween.h"
#include <QQmlListProperty>

// A named group of tweens that play together.
class Clip : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QQmlListProperty<Tween> tweens READ tweenList)
    Q_CLASSINFO("DefaultProperty", "tweens")

public:
    QQmlListProperty<Tween> tweenList() { return {this, &tweens}; }

    QString name;
    QList<Tween *> tweens;
};

// An item's animation player: one of its clips plays at a time.
//     Clips { Clip { name: "SwitchingIn"; Tween { target: mask; … } } }
class Clips : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQmlListProperty<Clip> clips READ clipList)
    Q_CLASSINFO("DefaultProperty", "clips")

public:
    static Clips *find(QQuickItem *item); // on the item or below it

    Q_INVOKABLE void play(const QString &name); // from its start, instead of the current clip; ignores unknown names
    Q_INVOKABLE bool isPlaying(const QString &name) const;

private:
    QQmlListProperty<Clip> clipList() { return {this, &m_clips}; }
    Clip *clip(const QString &name) const;
    void stop();

    QList<Clip *> m_clips;
};
