/*
 * Plays a sound effect picked at random from a list.
 */
#include "spelling/games/RandomEffect.h"

#include "common/tools/sound/SoundManager.h"
#include "stage/time/Random.h"

namespace spelling {

void playOneOf(std::span<const char* const> soundEffectKeys) {
  // With three keys the place runs from 0 to 2, and rounding gives them 1/4, 1/2 and 1/4. The list
  // must not be empty, or the size less one wraps round.
  const double place = stage::Random::instance().next() * static_cast<double>(soundEffectKeys.size() - 1);
  common::SoundManager::getInstance().playSFX(soundEffectKeys[std::lround(place)]);
}

}  // namespace spelling
