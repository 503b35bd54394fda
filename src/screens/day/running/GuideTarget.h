#pragma once

class BattleMgr;
struct KitchenObject;

// What a beginner should touch next for the first customer in line.
struct GuideTarget {
    const KitchenObject *object = nullptr; // null: nothing is pointed at
    bool bDrag = false; // to the customer

    static GuideTarget Find(const BattleMgr &day);
};
