#pragma once
#include "engine/Event.h"
#include <QString>

// The widget that was tapped, by the name that lessons know it by.
namespace Taps
{
inline Event<const QString &> happened;
}
