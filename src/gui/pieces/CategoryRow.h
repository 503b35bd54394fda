#pragma once
#include <QMetaType>
#include <QString>
#include <QVariant>

// A category at the left of a CategoryBrowser.
struct CategoryRow {
    Q_GADGET
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString object MEMBER object)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(int news MEMBER news)
public:
    int id = 0;
    QString object = {}; // what lessons know it by; empty: "category" and its id
    QString name = {};
    QString icon = {};
    int news = 0; // its red mark: a number, below 0 a dot

    operator QVariant() const { return QVariant::fromValue(*this); }
};
