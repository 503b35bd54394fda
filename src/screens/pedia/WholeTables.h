#pragma once
#include <QObject>
#include <QQmlEngine>
#include <QVariantList>

// Everything there is, for the gallery's page of it: all that can be bought, run and cooked.
class WholeTables : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariantList ingredients READ AllIngredients CONSTANT) // ItemRow
    Q_PROPERTY(QVariantList shops READ AllShops CONSTANT) // ShopRow
    Q_PROPERTY(QVariantList dishes READ AllDishes CONSTANT) // ItemRow
public:
    using QObject::QObject;
    static QVariantList AllIngredients();
    static QVariantList AllShops();
    static QVariantList AllDishes();
    Q_INVOKABLE QVariant card(int dish) const; // DishRow
    Q_INVOKABLE QVariant chip(int dish) const; // SkillRow
};
