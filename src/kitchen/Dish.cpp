#include "Dish.h"
#include "KitchenDay.h"
#include "Production.h"
#include "data/Deeds.h"
#include "data/Notices.h"
#include "data/Texts.h"
#include "data/user/cooking/Dishes.h"
#include "shell/App.h"
#include "shell/Game.h"
#include "shell/SoundControl.h"

using namespace KitchenDay;

void Dish::Complete(const DishConfig &record)
{
    config = &record;
    objectName = record.name;
    bReadyForServe = true;
}

void Dish::FinishByProduction(const Production &production, SceneSlot &slot, const DishConfig &record)
{
    Complete(record);
    sauce = production.sauceType;
    mySlot = &slot;
    slot.bTaken = true;
    position = slot.position;
    day().Add(shared_from_this());
    const bool isTraining = day().IsTraining();
    if (!isTraining)
        Game::User<UserDishes>()->IncreaseDishProficency(Type(), 1, false);
    Notices::say(record.Name() + Texts::Get("battle_isDone"));
    App::SndMgr()->Play("snd_dish_ready");
    OnDishCompleted(*this);
    happened(Deed::DishDone, Type());
    if (isTraining)
        day().EndTrainingSoon();
}

void Dish::CompleteInNoTime(const DishConfig &record, QVector2D at)
{
    Complete(record);
    position = at;
    bCreatedInNoTime = true;
    Game::User<UserDishes>()->IncreaseDishProficency(Type(), 1, false);
    OnDishCompleted(*this);
}

void Dish::CompleteWithoutComp(const DishConfig &record, int sauceLevel)
{
    Complete(record);
    sauce = sauceLevel;
    Game::User<UserDishes>()->IncreaseDishProficency(Type(), 1, false);
    day().CountDish(Type());
}

bool Dish::TryServe()
{
    if (!bReadyForServe) {
        Notices::say(config->Name() + Texts::Get("battle_notReady"));
        return false;
    }
    Serve();
    return true;
}

void Dish::Serve()
{
    const auto self = shared_from_this();
    bServed = true;
    FreeSlot();
    Hide();
}

void Dish::Discard()
{
    const auto self = shared_from_this();
    day().CountDiscarded();
    Hide();
    FreeSlot();
}

void Dish::Hide()
{
    if (finalEquipment)
        finalEquipment->ClearProductInNoTime();
    finalEquipment = nullptr;
    day().Remove(*this);
    kitchen().RemoveDish(*this);
    kitchen().OnHandled(*this);
    OnRemoved();
}

void Dish::FreeSlot()
{
    if (mySlot)
        mySlot->bTaken = false;
    mySlot = nullptr;
}

void Dish::Update()
{
    if (day().AutoAssignFood())
        day().HandOut(shared_from_this());
}
