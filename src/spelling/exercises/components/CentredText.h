#pragma once

#include "common/text/FteTextComponent.h"

namespace spelling {

// Puts a letter, or a line of them, where the eye sees the middle of the box.
void centreText(common::FteTextComponent& text, const stage::Rectangle& box);

}  // namespace spelling
