#include "spelling/games/snap/SpellingWantedPosterSpriteComponent.h"

#include "common/tools/consts/ColourConsts.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "spelling/games/CentredText.h"

namespace spelling {

namespace {

constexpr double SECONDS_OF_SLIDE = 1;
// Where the poster has room for a word.
constexpr stage::Rectangle SIGN = {26, 214, 308, 68};

}  // namespace

void SpellingWantedPosterSpriteComponent::setupWantedPosterSprite(common::SpriteRipper* spriteRipper,
                                                                  const stage::Point& start, double endX) {
  setupStaticSpriteComponent(spriteRipper, std::string(WANTED_POSTER_DEFAULT) + "1", start);
  startX_ = start.x;
  endX_ = endX;
  text_ = createText("", 0, 0, {.fontColor = common::ColourConsts::WHITE});
  enableTween(SECONDS_OF_SLIDE);
}

void SpellingWantedPosterSpriteComponent::enter(const std::string& word, int fontSize) {
  text_->createTextFromString(word, {.fontSize = fontSize});
  centreText(*text_, SIGN, scaleAmount());
  slideTo(endX_);
}

void SpellingWantedPosterSpriteComponent::exit() { slideTo(startX_); }

void SpellingWantedPosterSpriteComponent::slideTo(double x) {
  soundManager().playSFX(common::SoundEffectConsts::SNAP_PULLEY);
  tweenXto(x);
}

void SpellingWantedPosterSpriteComponent::enableMe() {
  StaticSpriteComponent::enableMe();
  tween()->resume();
}

void SpellingWantedPosterSpriteComponent::disableMe() {
  StaticSpriteComponent::disableMe();
  if (tween()) tween()->pause();
}

}  // namespace spelling
