#pragma once
#include <QString>

// Colour tags of the game's texts, "[f56b0e]tea[-]" and "[i]", as Qt's StyledText.
QString markup(const QString &text);
// The text without its tags.
QString withoutTags(const QString &text);
