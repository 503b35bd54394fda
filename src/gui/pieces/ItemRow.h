#pragma once
#include <QMetaType>
#include <QString>
#include <QVariant>

// A thing as tiles show it: view.items << ItemRow{.id = 101, .icon = …, .name = …} and ItemTile { entry: modelData }.
struct ItemRow {
    Q_GADGET
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString object MEMBER object)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString note MEMBER note)
    Q_PROPERTY(QString ribbon MEMBER ribbon)
    Q_PROPERTY(int count MEMBER count)
    Q_PROPERTY(int price MEMBER price)
    Q_PROPERTY(int price2 MEMBER price2)
    Q_PROPERTY(bool dim MEMBER dim)
    Q_PROPERTY(bool selected MEMBER selected)
public:
    int id = 0;
    QString object = {}; // what lessons know it by; empty: "item_" and its id
    QString icon = {};
    QString name = {};
    QString note = {};
    QString ribbon = {};
    int count = 0; // 0: none is shown
    int price = 0; // coins
    int price2 = 0; // diamonds
    bool dim = false;
    bool selected = false;

    operator QVariant() const { return QVariant::fromValue(*this); }
};
