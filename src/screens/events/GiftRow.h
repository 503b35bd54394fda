#pragma once
#include "data/user/Rewards.h"
#include "gui/pieces/Rows.h"

RewardRow GiftRow(const Rewards::Gift &gift); // its first part
