#pragma once

// A place of the kitchen: where a customer stands, or where a dish or an appliance does.
struct SceneSlot {
    int slotID = 0;
    bool bTaken = false;
    float in_duration = 5; // seconds of a move aside
    bool bCustomerShouldMoveAside = false; // when a third queue opens
};
