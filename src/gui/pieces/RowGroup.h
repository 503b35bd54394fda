#pragma once
#include <QMetaType>
#include <QString>
#include <QVariantList>

// Rows under a headline, for ItemList's `groups`.
struct RowGroup {
    Q_GADGET
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QVariantList rows MEMBER rows)
public:
    QString title = {}; // empty: none
    QVariantList rows = {};

    operator QVariant() const { return QVariant::fromValue(*this); }
};
