#pragma once
#include <QVariantList>

struct DishConfig;

namespace DishSteps
{
// How a dish is made, as ItemRows: a number (0 for a remark), a picture and what to do.
QVariantList Of(const DishConfig &dish);
} // namespace DishSteps
