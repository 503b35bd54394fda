#pragma once
#include "ArtRules.h"
#include "ItemRules.h"
#include "ProgressRules.h"
#include "ShopRules.h"
#include "StoryRules.h"
#include "TextRules.h"
#include "WritingRules.h"

inline std::vector<Rule> allRules()
{
    std::vector<Rule> rules;
    for (const auto &some : {WritingRules::all, KitchenRules::all, ShopRules::all, PeopleRules::all, ItemRules::all,
                             StoryRules::all, ProgressRules::all, TextRules::all, ArtRules::all})
        rules.insert(rules.end(), some.begin(), some.end());
    return rules;
}
