#pragma once
#include <QPointF>
#include <QString>
#include <QVector2D>

class QQuickItem;

// The screen and the device.
namespace UIUtil
{
extern int deviceId; // the guest's device number

bool IsIOSBangScreen(); // a notch at the top
bool IsIOSHomeBar();
QPointF GetUIPosition(QVector2D worldPosition); // units of the interface from the middle of the screen, y up
void EnableUIBg(bool bEnable); // the background of the start
void DarkScreenByScreenAnim();
void LightenScreenByScreenAnim();
QString GetStaticChannelName();
bool IsContainInvalidNames(const QString &s);

// Where the pictures of a dish, an ingredient or an appliance lie: "Sprites/40003/Dishes/". Empty for an unknown dish
// or appliance.
QString GetAtlasForIngredient(int ingredientID);
QString GetAtlasForDish(int dishID);
QString GetAtlasForEquip(int equipID);

void ShowAttributeChangeVfx(QQuickItem *item); // a burst
void AttachLightVfx(QQuickItem *item); // rising stars
} // namespace UIUtil
