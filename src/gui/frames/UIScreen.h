#pragma once
#include "data/saves/Account.h"
#include <QPointF>
#include <QString>
#include <QVector2D>

class QQuickItem;

// The screen and the device.
namespace UIUtil
{
// A phone build fills it in; a desktop has neither notch nor home bar.
struct Device {
    bool isIPhone = false;
    QString model; // "iPhone12,1"
    QString system; // "iOS 14.2"
    double safeShare = 1; // how much of the screen's height nothing covers
};
extern Device device;

bool IsIOSBangScreen(); // a notch
bool IsIOSHomeBar();

QPointF GetUIPosition(QVector2D worldPosition); // where the scene's main camera sees it, in "UI Root"
void EnableUIBg(bool bEnable); // the background of the start
void DarkScreenByScreenAnim(); // closes to a circle
void LightenScreenByScreenAnim(); // and opens again
bool IsContainInvalidNames(const QString &s);

// Where the pictures of a dish, an ingredient or an appliance lie, such as "Atlas/40003/Dishes". Empty for an unknown
// dish or appliance.
QString GetAtlasForIngredient(int ingredientID);
QString GetAtlasForDish(int dishID);
QString GetAtlasForEquip(int equipID);
// And the usual picture there.
QString GetIngredientPicture(int ingredientID);
QString GetDishPicture(int dishID);
QString GetEquipPicture(int equipID);
QString GetShopPicture(int shopType);

void ShowAttributeChangeVfx(QQuickItem *item); // a burst
void AttachLightVfx(QQuickItem *item); // rising stars
} // namespace UIUtil
