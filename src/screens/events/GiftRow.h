#pragma once
#include "data/user/money/Rewards.h"
#include "gui/pieces/Rows.h"

RewardRow GiftRow(const Rewards::Gift &gift); // its first part
