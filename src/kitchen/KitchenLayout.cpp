#include "KitchenLayout.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"
#include <algorithm>
#include <cmath>

// The screen shows 2.25 units across, and at its shortest from 2.31 down to -1.69. Customers stand above -0.2; below it
// are the counter and, within reach of a thumb, the kitchen: nothing there stands closer than a finger is wide.
namespace
{
using Places = std::vector<SceneSlot>;

const QString area = "Background/OperationArea/";
constexpr int stationsOfAKind = 4;
constexpr float customerY = 0.85f;
constexpr float outside = 1.6f; // where customers come from, and go
constexpr QVector2D besideOutput{0.13f, 0};

// Rows from the back to the front, the last one in the middle when it isn't full.
struct Grid {
    QVector2D middle;
    QVector2D step;
    int maxRows = 3;
};

struct Appliance {
    int id;
    Grid grid;
};

struct Station {
    int id;
    QVector2D position;
};

struct Kitchen {
    int shopType;
    std::vector<Appliance> appliances;
    std::vector<Station> stations; // of ingredients that are always at hand
};

const Kitchen kitchens[] = {
    {40003,
     {
         {22005, {{0, -0.78f}, {0.25f, 0.23f}}}, // glasses
         {22001, {{-0.57f, -0.78f}, {}}}, // teapot
         {22002, {{-0.93f, -0.62f}, {}}}, // juicer
         {22003, {{-0.93f, -0.96f}, {}}}, // blender
         {22004, {{0.57f, -0.78f}, {}}}, // ice maker
         {22006, {{0.93f, -0.62f}, {}}}, // ice cream maker
         {22007, {{0.93f, -0.96f}, {}}}, // small oven
     },
     {}},
    {40004,
     {
         {22013, {{0, -0.78f}, {0.28f, 0.32f}, 2}}, // plates
         {22010, {{-0.86f, -0.62f}, {}}}, // mixer
         {22012, {{-0.86f, -0.96f}, {}}}, // hot drinks
         {22011, {{0.83f, -0.78f}, {0.3f, 0.34f}, 2}}, // ovens
     },
     {}},
    {40005,
     {
         {22020, {{0, -0.78f}, {0.27f, 0.32f}, 2}}, // grill
         {22024, {{-0.86f, -0.62f}, {}}}, // pot
         {22025, {{0.83f, -0.62f}, {0.21f, 0}, 1}}, // flatbread
     },
     {{32117, {-0.97f, -0.96f}}, {32119, {-0.7f, -0.96f}}, {34031, {0.83f, -0.96f}}}},
};

SceneSlot slotAt(const QString &prefix, int number, QVector2D position)
{
    SceneSlot slot;
    slot.name = prefix + QString::number(number);
    slot.slotID = number;
    slot.position = position;
    return slot;
}

Places placesIn(const Grid &grid, int count)
{
    const int columns = std::max(int(std::ceil(std::sqrt(count))), (count + grid.maxRows - 1) / grid.maxRows);
    const int rows = columns > 0 ? (count + columns - 1) / columns : 0;
    Places places;
    for (int i = 0; i < count; ++i) {
        const int row = i / columns;
        const int inRow = std::min(columns, count - row * columns);
        const QVector2D cell{float(i % columns) - float(inRow - 1) / 2, float(rows - 1) / 2 - float(row)};
        places.push_back(slotAt("slot", i + 1, grid.middle + cell * grid.step));
    }
    return places;
}

Places rowOf(int count, QVector2D middle, QVector2D step)
{
    return placesIn({middle, step, 1}, count);
}

SceneSlot customerPlace(const QString &prefix, int number, float x)
{
    const QVector2D place{x, customerY};
    SceneSlot slot = slotAt(prefix, number, place);
    slot.in_path = {{-outside, customerY}, place};
    slot.out_path = {place, {outside, customerY}};
    return slot;
}

// The take-out screen hangs to the right of the queues. Who stands where a third queue has no room moves aside.
void addCustomers(KitchenLayout &layout)
{
    const std::vector<std::vector<float>> queues{{-0.1f}, {-0.5f, 0.3f}, {-0.8f, -0.16f, 0.48f}};
    for (size_t open = 1; open <= queues.size(); ++open) {
        Places &places = layout.groups[QString("Background/QueueSlots/lv%1").arg(open)];
        for (size_t i = 0; i < open; ++i) {
            SceneSlot slot = customerPlace("queue", int(i), queues[open - 1][i]);
            slot.bCustomerShouldMoveAside = open < queues.size();
            if (slot.bCustomerShouldMoveAside)
                slot.moveAsidePath = {slot.position, {queues.back()[i], customerY}};
            places.push_back(std::move(slot));
        }
    }
    Places &seats = layout.groups["Background/CustomerSlots"];
    for (int i = 0; i < 4; ++i)
        seats.push_back(customerPlace("slot", i + 1, -0.84f + 0.56f * float(i)));
}

void addSingle(KitchenLayout &layout, const char *name, QVector2D position)
{
    SceneSlot slot;
    slot.name = name;
    slot.position = position;
    layout.groups["Background"].push_back(slot);
}

// An appliance of several copies has one output for each; a single one has its outputs side by side.
void addAppliance(KitchenLayout &layout, const Appliance &appliance)
{
    for (const ObjectLevelConfig *row : Game::GDHolder()->levelConfDic.get(appliance.id)) {
        const QString group = KitchenLayout::EquipmentGroup(appliance.id, row->level);
        const Places places = placesIn(appliance.grid, row->objectCount);
        layout.groups[group + "Slots"] = places;
        layout.groups[group + "Outputs"] =
            row->objectCount > 1 ? places : rowOf(row->outputCount, appliance.grid.middle, besideOutput);
    }
}
} // namespace

KitchenLayout KitchenLayout::Of(int shopType)
{
    KitchenLayout layout;
    const auto *kitchen = std::find_if(std::begin(kitchens), std::end(kitchens),
                                       [shopType](const Kitchen &one) { return one.shopType == shopType; });
    if (kitchen == std::end(kitchens))
        return layout;
    addCustomers(layout);
    addSingle(layout, "takeOutScreen", {0.93f, 1.2f});
    addSingle(layout, "MenuBoard", {-0.93f, -0.33f});
    addSingle(layout, "BarArea", {0, -0.33f});
    addSingle(layout, "TrashBin", {0.93f, -0.33f});
    const ShopConfig *shop = Game::GDHolder()->GetShopConfig(shopType);
    layout.groups[area + "MainOutputs"] = rowOf(shop ? shop->mainOutputSlotCount : 0, {0, -0.33f}, {0.35f, 0});
    for (const Appliance &appliance : kitchen->appliances)
        addAppliance(layout, appliance);
    for (const Station &station : kitchen->stations)
        layout.groups[QString("%1Ingredient_%2/lv1/Slots").arg(area).arg(station.id)] = {
            slotAt("slot", 1, station.position)};
    float x = -0.74f;
    for (const char *group : {"tea", "fruit", "others"}) {
        layout.groups[QString("%1IngredientGroup/%2/lv1").arg(area, group)] =
            placesIn({{x, -1.4f}, {0.35f, 0.26f}, 2}, stationsOfAKind);
        x += 0.74f;
    }
    return layout;
}

QString KitchenLayout::EquipmentGroup(int equipmentId, int level)
{
    return QString("%1Equipment_%2/lv%3/").arg(area).arg(equipmentId).arg(level);
}

std::vector<SceneSlot> *KitchenLayout::Slots(const QString &group)
{
    const auto found = groups.find(group);
    return found == groups.end() ? nullptr : &found->second;
}

SceneSlot *KitchenLayout::Find(const QString &group, const QString &name)
{
    if (std::vector<SceneSlot> *places = Slots(group))
        for (SceneSlot &slot : *places)
            if (slot.name == name)
                return &slot;
    return nullptr;
}

SceneSlot *KitchenLayout::FindFree(const QString &group, size_t count)
{
    std::vector<SceneSlot> *places = Slots(group);
    for (size_t i = 0; places && i < std::min(count, places->size()); ++i)
        if (!places->at(i).bTaken)
            return &places->at(i);
    return nullptr;
}
