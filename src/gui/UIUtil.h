#pragma once
// What every screen may ask of the others' common ground. Tweens are in engine/Tween.h.
#include "UIDialogs.h"
#include "UIFlights.h"
#include "UIFormat.h"
#include "gui/frames/UIScreen.h"
#include "UIToasts.h"
