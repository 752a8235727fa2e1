#pragma once

#include <span>

namespace spelling {

// Plays one of the sound effects. The first and the last come half as often as the others.
void playOneOf(std::span<const char* const> soundEffectKeys);

}  // namespace spelling
