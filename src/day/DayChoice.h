#pragma once
#include "design/configs/BattleType.h"
#include "shell/states/GameState.h"
#include <QString>
#include <array>

struct PBViewShop;

// A business day as a screen has chosen it.
struct DayChoice {
    static constexpr size_t cardSlots = 5;

    BattleType type = BattleType_Daily;
    PBViewShop *shop = nullptr;
    std::array<bool, cardSlots> cards{}; // which are played
    std::array<int, cardSlots> cardTargets{}; // on which appliance or dish
    QString pastDay = {}; // its key
    int challenge = 0; // its record
    int dish = 0; // to train
};

// Without one the last day is played once more.
struct BattleStateParam : GameStateParam {
    explicit BattleStateParam(DayChoice day)
        : day(std::move(day))
    {
    }
    DayChoice day;
};
