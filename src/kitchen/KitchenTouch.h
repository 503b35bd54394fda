#pragma once
#include <QVector2D>
#include <memory>

class Container;
class Customer;
class Dish;
class Equipment;
class Ingredient;

// What the player's taps and drops do in the kitchen, without fingers and pictures. The caller has made sure that the
// day is serving and the touch is meant for the kitchen.
namespace KitchenTouch
{
// A tap is true when it did something.
bool TapEquipment(Equipment &equipment);
bool ClickEquipment(Equipment &equipment, bool bByHand); // of an automatic one; the staff click like this
bool TapFood(Equipment &equipment); // the food in it
// bNeedAsk: nothing takes it, and the player has to be asked whether to throw it away; bIgnoreAsk: don't ask now.
bool TapIngredient(Ingredient &ingredient, bool &bNeedAsk, bool bIgnoreAsk = false, bool bByHand = true);
bool TapNearest(int equipmentId, QVector2D point); // of the small things around appliances of a type

// What lies under the finger, with the place of what it lets go.
struct Target {
    QVector2D position;
    Customer *customer = nullptr; // or the bubble of its order
    Container *container = nullptr;
    bool bTrashBin = false;
    Equipment *equipment = nullptr; // of interest to ingredients alone
};
enum Drop {
    Drop_Back, // it returns to its place
    Drop_BackHidden,
    Drop_Gone,
};
bool CanPickFood(const Equipment &equipment);
Drop DropDish(const std::shared_ptr<Dish> &dish, const Target &target);
Drop DropFood(Equipment &equipment, const Target &target);

QVector2D PositionOf(const Customer &customer);
} // namespace KitchenTouch
