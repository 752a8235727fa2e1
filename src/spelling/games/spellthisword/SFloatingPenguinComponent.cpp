#include "spelling/games/spellthisword/SFloatingPenguinComponent.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "spelling/games/RandomEffect.h"

namespace spelling {

using common::SoundEffectConsts;

namespace {

constexpr const char* SPLASHES[] = {SoundEffectConsts::SPELL_THIS_WORD_SPLASH_1,
                                    SoundEffectConsts::SPELL_THIS_WORD_SPLASH_2,
                                    SoundEffectConsts::SPELL_THIS_WORD_SPLASH_3};

}  // namespace

void SFloatingPenguinComponent::setupFloatingPenguinComponent(common::SpriteRipper* spriteRipper,
                                                              const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, FLOATING_PENGUIN_DEFAULT, position);
  setFrameSkip(FRAME_SKIP_6);
}

void SFloatingPenguinComponent::selected() {
  playOneOf(SPLASHES);
  const auto vanish = [this] {
    setVisible(false);
    sendEvent(DRAGGED_UNDER);
  };
  playOnce(createSequenceArray(FLOATING_PENGUIN_SELECTED), {this, vanish});
}

}  // namespace spelling
