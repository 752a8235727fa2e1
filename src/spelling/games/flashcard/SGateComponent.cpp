#include "spelling/games/flashcard/SGateComponent.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"

namespace spelling {

using common::SoundEffectConsts;

void SGateComponent::setupSGateComponent(common::SpriteRipper* spriteRipper, const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, GATE_ASSET, position);
  freezeAnim();
}

void SGateComponent::peek(const stage::Callback<>& then) {
  way_ = createSequenceArray(GATE_ASSET_COVER);
  scrape_ = SoundEffectConsts::FLASH_CARD_STONE_SCRAPE_SHORT;
  move(then, false);
}

void SGateComponent::open(const stage::Callback<>& then) {
  way_ = createSequenceArray(GATE_ASSET);
  scrape_ = SoundEffectConsts::FLASH_CARD_STONE_SCRAPE_LONG;
  move(then, false);
}

void SGateComponent::close(const stage::Callback<>& then) { move(then, true); }

void SGateComponent::move(const stage::Callback<>& then, bool isClosing) {
  soundManager().playSFX(scrape_);
  playOnce(way_, then, isClosing);
}

}  // namespace spelling
