#include "spelling/games/floatingwords/SpellingBubbleSpriteComponent.h"

#include <cmath>

#include "common/tools/MathTools.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "spelling/games/RandomEffect.h"

namespace spelling {

using common::MathTools;
using common::SoundEffectConsts;

namespace {

constexpr const char* POPS[] = {
    SoundEffectConsts::FLOATING_WORDS_POP_1, SoundEffectConsts::FLOATING_WORDS_POP_2,
    SoundEffectConsts::FLOATING_WORDS_POP_3, SoundEffectConsts::FLOATING_WORDS_POP_4,
    SoundEffectConsts::FLOATING_WORDS_POP_5, SoundEffectConsts::FLOATING_WORDS_POP_6};

// The corner that is kept free, and the larger one that is never the destination.
constexpr double FREE_CORNER = 300;
constexpr double AVOIDED_CORNER = 400;

}  // namespace

void SpellingBubbleSpriteComponent::setupBubbleSprite(common::SpriteRipper* spriteRipper,
                                                      const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, BUBBLE_SPRITE_DEFAULT, position);
  overrideCurAnimFrame(static_cast<int>(MathTools::randomIndex(getTotalFrames())));
  isReverse_ = MathTools::randomNumber(0, 10) > 5;
  chooseDirection();
}

stage::Point SpellingBubbleSpriteComponent::placeOfWord() const {
  return {skinWidth() / 2.0, skinHeight() / 2.0 - skinHeight() / 3.0};
}

void SpellingBubbleSpriteComponent::right() {
  DriftingWordComponent::right();
  playOneOf(POPS);
  playOnce(createSequenceArray(BUBBLE_SPRITE_RIGHT), {this, [this] { setVisible(false); }});
}

void SpellingBubbleSpriteComponent::wrong() {
  playOnce(createSequenceArray(BUBBLE_SPRITE_WRONG), {this, &SpellingBubbleSpriteComponent::playDefaultLoop});
}

// ---- Drifting

bool SpellingBubbleSpriteComponent::isInCorner(const stage::Point& point, double side) const {
  return point.x > area.x - side * scaleAmount() && point.y > area.y - side * scaleAmount();
}

void SpellingBubbleSpriteComponent::stayInArea() {
  const double halfHeight = skinHeight() / 2.0;
  if (x() <= 0 || x() >= area.x - skinWidth() || y() <= halfHeight || y() >= area.y - halfHeight ||
      isInCorner({x(), y()}, FREE_CORNER))
    chooseDirection();
}

void SpellingBubbleSpriteComponent::chooseDirection() {
  stage::Point destination;
  double distance;
  do {
    destination = {MathTools::randomNumber(0, area.x - skinWidth()),
                   MathTools::randomNumber(0, area.y - skinHeight())};
    distance = std::hypot(destination.x - x(), destination.y - y());
  } while (isInCorner(destination, AVOIDED_CORNER) || distance < 1);
  direction = {(destination.x - x()) / distance, (destination.y - y()) / distance};
}

}  // namespace spelling
