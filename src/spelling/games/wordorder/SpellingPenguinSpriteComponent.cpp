#include "spelling/games/wordorder/SpellingPenguinSpriteComponent.h"

#include <cmath>

#include "common/tools/MathTools.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"

namespace spelling {

using common::MathTools;

namespace {

constexpr double ROCKING = 0.2;
constexpr double MOST_ROCKED = 5;
constexpr double FALL = 3;
constexpr int WRONG_STEPS = 10;
// Of the leaf's height
constexpr double MIDDLE_OF_WORD = 0.3;

// 0.5 to 1 design units a frame, to either side.
double randomSpeed() {
  const double speed = MathTools::randomNumber(5, 10) / 10;
  return MathTools::randomIndex(2) ? speed : -speed;
}

// Puts a place that is not between the two back, and turns the way inwards.
double keepBetween(double least, double most, double place, double& way) {
  if (place < least) way = std::abs(way);
  if (place > most) way = -std::abs(way);
  return std::clamp(place, least, most);
}

}  // namespace

void SpellingPenguinSpriteComponent::setupPenguinSprite(common::SpriteRipper* spriteRipper,
                                                        const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, LEAF_ASSET_NAME, position);
  penguin_ = createAnimatedSprite(PENGUIN_ASSET_NAME);
  penguin_->freezeAnim();
  direction = {randomSpeed(), randomSpeed()};
  setRotation(MathTools::randomNumber(-MOST_ROCKED, MOST_ROCKED));
  rocking_ = rotation() >= 0 ? ROCKING : -ROCKING;
}

stage::Point SpellingPenguinSpriteComponent::placeOfWord() const {
  return {0, skinHeight() * MIDDLE_OF_WORD};
}

void SpellingPenguinSpriteComponent::show(Picture picture) {
  overrideCurAnimFrame(picture);
  penguin_->overrideCurAnimFrame(picture);
}

void SpellingPenguinSpriteComponent::right() {
  DriftingWordComponent::right();
  soundManager().playSFX(common::SoundEffectConsts::FLOATING_WORDS_ALPHABETICAL_RIP);
  show(RIGHT);
  wrongSteps_ = 0;
  direction.y = FALL;
}

void SpellingPenguinSpriteComponent::wrong() {
  show(WRONG);
  wrongSteps_ = WRONG_STEPS;
}

void SpellingPenguinSpriteComponent::defaultStateFunc() {
  if (std::abs(rotation()) > MOST_ROCKED) rocking_ = rotation() > 0 ? -ROCKING : ROCKING;
  setRotation(rotation() + rocking_);
  if (wrongSteps_ > 0 && --wrongSteps_ == 0) show(DEFAULT);
}

void SpellingPenguinSpriteComponent::stayInArea() {
  if (locked()) return;
  const double halfWidth = skinWidth() / 2.0;
  setPlace(keepBetween(halfWidth, area.x - halfWidth, x(), direction.x),
           keepBetween(0, area.y - 2 * skinHeight(), y(), direction.y));
}

}  // namespace spelling
