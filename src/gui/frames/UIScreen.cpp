#include "UIScreen.h"
#include "design/GameDesignHolder.h"
#include "engine/Later.h"
#include "engine/files/Resources.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneCamera.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Template.h"
#include "shell/App.h"
#include "shell/Game.h"

namespace
{
template <class Config> QString atlas(const Config *config, const char *kind)
{
    return config ? QStringLiteral("Atlas/%1/%2").arg(config->shopID).arg(QLatin1String(kind)) : QString();
}

void attach(const QString &effect, QQuickItem *item)
{
    QQuickItem *shown = Template::instantiate(effect, item);
    if (!shown)
        return;
    shown->setPosition({item->width() / 2, item->height() / 2});
    Later::call(shown, 4, [shown] { destroyItem(shown); });
}
} // namespace

UIUtil::Device UIUtil::device;

bool UIUtil::IsIOSBangScreen()
{
    if (!device.isIPhone)
        return device.safeShare < 1;
    static const char *const models[] = {"iPhone10,3", "iPhone10,6", "iPhone11,2", "iPhone11,4",
                                         "iPhone11,6", "iPhone11,8", "iPhone12,1", "iPhone12,3",
                                         "iPhone12,5", "iPhone13",   "iPhone14",   "iPhone15"};
    return std::any_of(std::begin(models), std::end(models),
                       [](const char *model) { return device.model.contains(QLatin1String(model)); });
}

bool UIUtil::IsIOSHomeBar()
{
    if (!device.isIPhone || !device.model.contains("iPhone"))
        return false;
    static const char *const systems[] = {"11", "12", "13", "14"};
    return std::any_of(std::begin(systems), std::end(systems),
                       [](const char *system) { return device.system.contains(QLatin1String(system)); });
}

QPointF UIUtil::GetUIPosition(QVector2D worldPosition)
{
    const auto *camera = qobject_cast<SceneCamera *>(SceneHost::find("Main Camera"));
    if (!camera)
        return {};
    const QVector3D seen = camera->toScreen(worldPosition.toVector3D());
    return {seen.x(), camera->screen.height() - seen.y()};
}

void UIUtil::EnableUIBg(bool bEnable)
{
    for (const QStringView name : {u"Label", u"Texture"})
        if (QQuickItem *background = itemAt(SceneHost::uiRoot(), name))
            background->setVisible(bEnable);
}

bool UIUtil::IsContainInvalidNames(const QString &s)
{
    if (App::Game()->bOfflineMode)
        return false;
    const QStringList lines = QString::fromUtf8(Resources::text("Strings/invalidNames")).split('\n');
    return std::any_of(lines.begin(), lines.end(), [&s](const QString &line) {
        const QString word = line.trimmed(); // an empty line forbids nothing
        return !word.isEmpty() && s.contains(word);
    });
}

QString UIUtil::GetAtlasForIngredient(int ingredientID)
{
    const IngredientConfig *config = Game::GDHolder()->GetIngredientConfig(ingredientID);
    return config ? atlas(config, "Ingredients") : "Atlas/Custom";
}

QString UIUtil::GetAtlasForDish(int dishID)
{
    return atlas(Game::GDHolder()->GetDishConfig(dishID), "Dishes");
}

QString UIUtil::GetAtlasForEquip(int equipID)
{
    return atlas(Game::GDHolder()->GetEquipConfig(equipID), "Equipments");
}

QString UIUtil::GetIngredientPicture(int ingredientID)
{
    return GetAtlasForIngredient(ingredientID) + "/Ingredient_" + QString::number(ingredientID);
}

QString UIUtil::GetDishPicture(int dishID)
{
    return GetAtlasForDish(dishID) + "/Dish_" + QString::number(dishID);
}

QString UIUtil::GetEquipPicture(int equipID)
{
    return GetAtlasForEquip(equipID) + "/Equipment_" + QString::number(equipID);
}

QString UIUtil::GetShopPicture(int shopType)
{
    return "Textures/shop_" + QString::number(shopType);
}

void UIUtil::ShowAttributeChangeVfx(QQuickItem *item)
{
    attach("VFX/UI/vfx_exlode", item);
}

void UIUtil::AttachLightVfx(QQuickItem *item)
{
    attach("Vfx/UI/vfx_risingStarsUI", item);
}
