#include "spelling/games/staticwords/SpellingCrabSpriteComponent.h"

#include "common/tools/MathTools.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"

namespace spelling {

using common::SoundEffectConsts;

namespace {

// Of the fall, and of the rise.
constexpr int CAGE_STEPS = 5;
constexpr int THUD_STEP = 2;
constexpr int METAL_SCRAPE_STEP = 4;

}  // namespace

void SpellingCrabSpriteComponent::setupCrabSpriteComponent(common::SpriteRipper* spriteRipper,
                                                           const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, CRAB_DEFAULT_ANIM, position);
  rightAnimAr_ = createSequenceArray(CRAB_RIGHT_ANIM);
  wrongAnimAr_ = createSequenceArray(CRAB_WRONG_ANIM);
  overrideCurAnimFrame(static_cast<int>(common::MathTools::randomIndex(getTotalFrames())));
}

void SpellingCrabSpriteComponent::wrong() {
  setFrameSkip(FRAME_SKIP_2);
  playOnce(wrongAnimAr_, {this, &SpellingCrabSpriteComponent::rest});
}

void SpellingCrabSpriteComponent::rest() {
  setFrameSkip(FRAME_SKIP_4);
  playDefaultLoop();
}

void SpellingCrabSpriteComponent::right() {
  WordCarrierComponent::right();
  label()->setVisible(false);
  wayOfCage_ = toStage({}).y;
  crabCage_ = stage::make<common::StaticSpriteComponent>();
  crabCage_->setupStaticSpriteComponent(spriteRipper(), CAGE_SPRITE_NAME, stage::Point{0, -wayOfCage_});
  addComponent(crabCage_);
  setFrameSkip(FRAME_SKIP_2);
  switchToNewState(rightAnimAr_, {this, &SpellingCrabSpriteComponent::rightStateFunc});
}

// The cage falls; from then on the crab's own pictures show it, and the last one rises.
void SpellingCrabSpriteComponent::rightStateFunc() {
  const int step = getCurAnimFrame();
  if (step == THUD_STEP) soundManager().playSFX(SoundEffectConsts::STATIC_WORDS_THUD);
  if (step == METAL_SCRAPE_STEP) soundManager().playSFX(SoundEffectConsts::STATIC_WORDS_METAL_SCRAPE);
  if (step < CAGE_STEPS)
    crabCage_->setY(crabCage_->y() + wayOfCage_ / CAGE_STEPS);
  else
    crabCage_->setVisible(false);
  if (isOnLastFrame()) {
    setY(y() - wayOfCage_ / CAGE_STEPS);
    if (toStage({}).y < -skinHeight()) {
      setVisible(false);
      freezeAnim();
    }
  }
  updateCurAnimFrame(false);
}

void SpellingCrabSpriteComponent::clearComponentData() {
  WordCarrierComponent::clearComponentData();
  crabCage_ = nullptr;
}

}  // namespace spelling
