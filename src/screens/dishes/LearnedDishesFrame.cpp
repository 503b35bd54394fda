#include "LearnedDishesFrame.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "data/records/PBViewUser.h"
#include "data/user/cooking/Dishes.h"
#include "design/GameDesignHolder.h"
#include "engine/Listen.h"
#include "engine/Lists.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Goods.h"
#include "gui/pieces/DishRows.h"
#include "gui/pieces/Rows.h"
#include "shell/Game.h"

static const FrameClass<LearnedDishesFrame> learnedDishes(GUIFrameID::LearnedDishesFrame);

namespace
{
// The kinds of the learned dishes that can be sold, in the order in which they were learned.
std::vector<int> knownKinds()
{
    std::vector<int> kinds;
    for (const Sandbox::DishLearned &learned : Game::PlayerRecord().myRole.dishesLearned)
        if (const DishConfig *dish = Game::GDHolder()->GetDishConfig(learned.dishId); dish && dish->bOpen)
            Lists::addOnce(kinds, dish->category);
    return kinds;
}
} // namespace

LearnedDishesFrame::LearnedDishesFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    haveShowAnimation = false;
    listen(this, PlayerEvents::menu, [this] { // also comes after the player has practised a dish
        if (IsActive())
            CallWapperFunction("Refresh");
    });
}

void LearnedDishesFrame::RegisterHandlers()
{
    On("BtnCloseLearnedDishesMsg", [this] { Close(); });
    On("ClickSkillTypeMsg", [this](const GUIMsg &msg) { CallWapperFunction("OnSelectedSkillType", msg._int); });
    OnTop("ClickSkillMsg", [this](const GUIMsg &msg) { Mgr().Active(GUIFrameID::ShopCheckSkillDetail, msg._int); });
    On("ViewDishDetailMsg", [this](const GUIMsg &msg) { Mgr().Active(GUIFrameID::ShopCheckDishDetail, msg._int); });
}

void LearnedDishesFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("InitDishesLearned", StartPage());
}

void LearnedDishesFrame::OnActivated()
{
    if (StartPage() > 0)
        UIUtil::FriendSays(Texts::Get("dlg_hint_useDishBook"));
}

void LearnedDishesFrame::DeActive()
{
    GUIFrame::DeActive();
    PlayerEvents::news();
}

void LearnedDishesWrapper::InitDishesLearned(int kind)
{
    const std::vector<int> known = knownKinds();
    if (known.empty())
        return;
    OnSelectedSkillType(Lists::contains(known, kind) ? kind : known.front());
}

void LearnedDishesWrapper::OnSelectedSkillType(int kind)
{
    selectedDishType = kind;
    Refresh();
}

void LearnedDishesWrapper::Refresh()
{
    UserDishes &known = *Game::User<UserDishes>();
    known.MarkNewlyLearnedDishes(selectedDishType);
    totalScore = known.GetTotalCookScore();
    kindScore = known.GetCategoryCookScore(selectedDishType);
    kinds.clear();
    for (const int kind : knownKinds())
        kinds << CategoryRow{.id = kind,
                             .object = "dishType_" + QString::number(kind),
                             .name = UIUtil::GetDishCategoryName(kind),
                             .news = int(known.GetNewlyLearnedDishes(kind).size())};
    dishes.clear();
    for (const Sandbox::DishLearned &learned : Game::PlayerRecord().myRole.dishesLearned)
        if (const DishConfig *dish = Game::GDHolder()->GetDishConfig(learned.dishId);
            dish && dish->category == selectedDishType)
            dishes << DishRow::Of(*dish, &learned);
    const auto *ofKind =
        dishes.isEmpty() ? nullptr : Game::GDHolder()->GetDishNecessarySkill(dishes.front().value<DishRow>().id);
    skill = ofKind ? ofKind->id : 0;
    emit changed();
}

#include "moc_LearnedDishesFrame.cpp"
