#include "CreatePlayerRoleWrapper.h"
#include "CreatePlayerRoleFrame.h"
#include "data/Texts.h"
#include "design/GameDesignHolder.h"
#include "design/UIFormat.h"
#include "design/configs/BodyParts.h"
#include "engine/Random.h"
#include "gui/Names.h"
#include "gui/UIUtil.h"
#include "gui/pieces/Rows.h"
#include "shell/App.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"

namespace
{
QVariantMap tile(const BagItemConfig &food)
{
    return {{"id", food.id}, {"name", food.Name()}, {"icon", food.Picture()}};
}

constexpr int longestHalf = 2; // of a name in Chinese

QVariantList partRows(const PeopleConfig &role)
{
    using namespace rolePartsNew;
    struct Row {
        const char *msg;
        const char *key;
        int part;
    };
    constexpr Row rows[] = {
        {"CreatePlayerChangeHair", "mf_p4_hair", hair},       {"CreatePlayerChangeBody", "mf_p4_cloth", body},
        {"CreatePlayerChangeEye", "mf_p4_eye", eye},          {"CreatePlayerChangeHat", "mf_p4_hat", hat},
        {"CreatePlayerChangeEyeBow", "mf_p4_eyebow", eyebow}, {"CreatePlayerChangeGlass", "mf_p4_glasses", glass},
        {"CreatePlayerChangeMouth", "mf_p4_mouth", mouth},    {"CreatePlayerChangeEaring", "mf_p4_earing", earing},
        {"CreatePlayerChangeHead", "mf_p4_face", head},       {"CreatePlayerChangeNose", "mf_p4_nose", nose},
    };
    QVariantList list;
    for (const auto &[msg, key, part] : rows)
        list.append(QVariantMap{{"msg", msg},
                                {"text", Texts::Get(key) + QString::number(role.bodyParam.Part(part))},
                                {"count", int(PartsDB(role.gender == 0)[size_t(part)].data.size())}});
    return list;
}
} // namespace

void CreatePlayerRoleWrapper::StartShow()
{
    ShowStep1();
    RefreshRole();
}

void CreatePlayerRoleWrapper::RefreshRole()
{
    const PeopleConfig &role = *CreatePlayerRoleFrame::roleParam();
    m_look = {role.bodyParam, role.gender, 0};
    parts = partRows(role);
    gender = role.gender;
    genderLabel = Texts::Get("word_is", {Texts::Get("mf_gender"), UIUtil::GetGenderString(gender)});
    givenNameLabel = role.name;
    refreshBonuses();
    emit roleChanged();
    RefreshFavoriateFood();
    remark("cp_image_dlg_");
}

void CreatePlayerRoleWrapper::refreshBonuses()
{
    struct Bonus {
        bool isOn;
        const char *effect;
        const char *name;
    };
    const CreatePlayerRoleFrame &creator = *CreatePlayerRoleFrame::instance();
    const Bonus bonuses[] = {{creator.bExtraSkillSelected, "cp_bonusSkillEffect", "cp_bonusSkill"},
                             {creator.bExtraMoneySelected, "cp_bonusMoneyEffect", "cp_bonusMoney"},
                             {creator.bExtraCharmSelected, "cp_bonusCharmEffect", "cp_bonusCharm"}};
    QStringList effects;
    bonusLabels.clear();
    for (const auto &[isOn, effect, name] : bonuses) {
        if (isOn)
            effects += Texts::Get(effect);
        bonusLabels << Texts::Get(name) + (isOn ? "√" : "");
    }
    pointEffectLabel = Texts::Get("cp_bonusAll", {effects.isEmpty() ? Texts::Get("none") : effects.join("  ")});
}

void CreatePlayerRoleWrapper::RefreshFavoriateFood()
{
    const BagItemConfig *food = Game::GDHolder()->GetBagItemConfig(CreatePlayerRoleFrame::roleParam()->favoriteFood);
    currentFavoriteDish =
        food ? tile(*food) : QVariantMap{{"id", 0}, {"name", Texts::Get("ui_click2Choose")}, {"icon", ""}};
    emit favoriteChanged();
    remark("cp_food_dlg_");
}

void CreatePlayerRoleWrapper::remark(const QString &about)
{
    chooseLookingLabel = Texts::Get(about + (Random::dice(50) ? "1" : "2"));
    emit remarked();
}

void CreatePlayerRoleWrapper::ShowEditName()
{
    editNameShown = !editNameShown;
    const CreatePlayerRoleFrame &creator = *CreatePlayerRoleFrame::instance();
    hasSurName = App::StringResCtrl()->currentLanguage != lang_English;
    editSurName = hasSurName ? creator.surName : QString();
    editLastName = hasSurName ? creator.givenName : creator.surName + creator.givenName;
    emit nameChanged();
}

QString CreatePlayerRoleWrapper::ValidateSurName(const QString &typed)
{
    return editSurName = Names::Shortened(typed, longestHalf, int(editLastName.size()));
}

QString CreatePlayerRoleWrapper::ValidateLastName(const QString &typed)
{
    return editLastName = Names::Shortened(typed, longestHalf, int(editSurName.size()));
}

void CreatePlayerRoleWrapper::UpdateNewName()
{
    CreatePlayerRoleFrame &creator = *CreatePlayerRoleFrame::instance();
    if (UIUtil::IsContainInvalidNames(editSurName + editLastName)) {
        UIUtil::ShowToast(Texts::Get("ownShop_badName"));
        return;
    }
    creator.surName = editSurName;
    creator.givenName = editLastName;
    CreatePlayerRoleFrame::roleParam()->name = editSurName + editLastName;
    ShowEditName();
    RefreshRole();
}

void CreatePlayerRoleWrapper::ShowChooseFavorite()
{
    chooseFavoriteShown = true;
    if (dishRegion.isEmpty()) {
        for (const auto &[region, foods] : Game::GDHolder()->GetRegionalFoodDic())
            dishRegion.append(CategoryRow{.id = region,
                                          .object = "region" + QString::number(region),
                                          .name = UIUtil::GetFoodItemRegionName(region),
                                          .icon = "Atlas/Common/region_" + QString::number(region)});
        OnSelectedFoodRegion(1);
    }
    emit foodsChanged();
}

void CreatePlayerRoleWrapper::HideChooseFavorite()
{
    chooseFavoriteShown = false;
    emit foodsChanged();
}

void CreatePlayerRoleWrapper::OnSelectedFoodRegion(int region)
{
    if (region == selectedFoodRegion)
        return;
    selectedFoodRegion = region;
    dishes.clear();
    for (const BagItemConfig *food : Game::GDHolder()->GetRegionalFoodDic().get(region))
        dishes.append(ItemRow{.id = food->id,
                              .object = "food" + QString::number(food->id),
                              .icon = food->Picture(),
                              .name = food->Name()});
    emit foodsChanged();
}

void CreatePlayerRoleWrapper::ShowFoodDetail()
{
    foodDetailShown = true;
    foodDetail.clear();
    if (const auto *food = Game::GDHolder()->GetBagItemConfig(CreatePlayerRoleFrame::instance()->selectedFoodId)) {
        foodDetail = tile(*food);
        foodDetail["caption"] = food->Name() + Texts::Get("dishDetail_detail");
        foodDetail["desc"] = food->Desc();
        foodDetail["category"] = GameConfig::commonTextColorCode + UIUtil::GetFoodItemCategoryName(food->category) + "/"
            + UIUtil::GetFoodItemRegionName(food->region);
        foodDetail["effect"] = GameConfig::commonTextColorCode
            + StringResMgr::Format(food->Effect(), {food->GetFoodEffectString(false)}) + "[-]";
    }
    emit detailChanged();
}

void CreatePlayerRoleWrapper::HideFoodDetail()
{
    foodDetailShown = false;
    emit detailChanged();
}

#include "moc_CreatePlayerRoleWrapper.cpp"
