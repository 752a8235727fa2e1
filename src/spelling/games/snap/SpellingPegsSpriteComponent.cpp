#include "spelling/games/snap/SpellingPegsSpriteComponent.h"

#include "common/tools/MathTools.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"

namespace spelling {

namespace {

// Once in so many steps and one.
constexpr int TWITCH_CHANCE = 50;

}  // namespace

void SpellingPegsSpriteComponent::right() {
  soundManager().playSFX(common::SoundEffectConsts::SNAP_LEVER_PULL_CORRECT);
  playOnce(createSequenceArray(PEGS_RIGHT), {this, &SpellingPegsSpriteComponent::playDefaultLoop});
}

void SpellingPegsSpriteComponent::wrong() {
  playOnce(createSequenceArray(PEGS_WRONG), {this, &SpellingPegsSpriteComponent::playDefaultLoop});
}

void SpellingPegsSpriteComponent::defaultStateFunc() {
  setCurAnimFrameToFirstFrame();
  for (int twitch = 1; twitch < getTotalFrames(); ++twitch)
    if (common::MathTools::wasRandomNumChosen(TWITCH_CHANCE)) setCurAnimFrame(twitch);
}

}  // namespace spelling
