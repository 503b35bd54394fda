#pragma once
// What every screen may ask of the others' common ground. Tweens are in engine/scene/Tween.h.
#include "UIDialogs.h"
#include "UIFlights.h"
#include "UIToasts.h"
#include "design/UIFormat.h"
#include "gui/frames/UIScreen.h"
