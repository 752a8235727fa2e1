#pragma once

#include "common/widgets/text/FteTextComponent.h"

namespace spelling {

// Puts a letter, or a line of them, where the eye sees the middle of the box. The scale is that of the
// picture on which the box was measured.
void centreText(common::FteTextComponent& text, const stage::Rectangle& box, double scale = 1);

}  // namespace spelling
