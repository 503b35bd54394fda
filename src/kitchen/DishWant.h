#pragma once

struct DishConfig;

// A dish that a guest waits for.
struct DishWant {
    const DishConfig *dish = nullptr;
    int dishSauce = 0;
    float patience = 0; // seconds left

    int Identifier() const;
    static int GetIdentifier(int dishId, int sauce) { return dishId * 10 + sauce; }
    static int GetDishIdByIdentifier(int identifier) { return identifier / 10; }
};
