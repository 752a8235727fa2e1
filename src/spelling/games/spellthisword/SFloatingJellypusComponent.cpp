#include "spelling/games/spellthisword/SFloatingJellypusComponent.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"

namespace spelling {

void SFloatingJellypusComponent::setupFloatingJellypusComponent(common::SpriteRipper* spriteRipper,
                                                                const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, JELLYPUS_DEFAULT, position);
  setFrameSkip(FRAME_SKIP_6);
}

void SFloatingJellypusComponent::playPickupPenguinAnim() {
  const auto wait = [this] {
    switchToNewState(createSequenceArray(JELLYPUS_WAIT),
                     {this, &SFloatingJellypusComponent::defaultStateFunc});
  };
  playOnce(createSequenceArray(JELLYPUS_PICKUP), {this, wait});
}

void SFloatingJellypusComponent::playCorrectAnim() {
  soundManager().playSFX(common::SoundEffectConsts::SPELL_THIS_WORD_MUNCH);
  playOnce(createSequenceArray(JELLYPUS_CORRECT), {this, &SFloatingJellypusComponent::playDefaultLoop});
}

void SFloatingJellypusComponent::playWrongAnim() {
  playOnce(createSequenceArray(JELLYPUS_WRONG), {this, &SFloatingJellypusComponent::playDefaultLoop});
}

}  // namespace spelling
