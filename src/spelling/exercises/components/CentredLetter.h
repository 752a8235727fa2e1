#pragma once

#include "common/text/FteTextComponent.h"

namespace spelling {

// Puts a letter where the eye sees the middle of the box.
void centreLetter(common::FteTextComponent& letter, const stage::Rectangle& box);

}  // namespace spelling
