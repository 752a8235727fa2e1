#include "spelling/games/wordbuilder1/WordBuilder1CardComponent.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "spelling/games/CentredText.h"

namespace spelling {

using common::SoundEffectConsts;

namespace {

constexpr double SECONDS_OF_MOVE = 0.5;

}  // namespace

void WordBuilder1CardComponent::setupCardSpriteComponent(common::SpriteRipper* spriteRipper,
                                                         const Pictures& pictures, int fontSize,
                                                         const stage::Point& place) {
  pictures_ = pictures;
  fontSize_ = fontSize;
  setupAnimatedSpriteComponent(spriteRipper, pictures.faceDown);
  setPosition(cornerAt(place));
  enableTween(SECONDS_OF_MOVE);
  tween()->setEasing(stage::easing::quinticOut);
  text_ = createText("", 0, 0);
  setChildrenTakeInput(false);
  lockMe();
}

void WordBuilder1CardComponent::tweenCard(const stage::Point& place, double delay,
                                          const stage::Callback<>& then) {
  tween()->setDelay(delay);
  onTweenComplete({this, [then] { then(); }});
  tweenTo(cornerAt(place));
}

void WordBuilder1CardComponent::flipOver() {
  soundManager().playSFX(SoundEffectConsts::WORD_BUILDER_1_CARD_FLIP);
  playOnce(createSequenceArray(pictures_.flip), {this, &WordBuilder1CardComponent::showLetter});
}

void WordBuilder1CardComponent::showLetter() {
  text_->createTextFromString(letter_, {.fontSize = fontSize_});
  centreText(*text_, {0, 0, double(skinWidth()), double(skinHeight())});
  text_->setVisible(true);
}

void WordBuilder1CardComponent::flipBack(const stage::Callback<>& then) {
  text_->setVisible(false);
  soundManager().playSFX(SoundEffectConsts::WORD_BUILDER_1_CARD_FLIP);
  const auto onBack = [this, then] {
    playDefaultLoop();
    then();
  };
  playOnce(createSequenceArray(pictures_.flip), {this, onBack}, true);
}

void WordBuilder1CardComponent::shake() {
  lockMe();
  const auto onEnd = [this] {
    playDefaultLoop();
    unlockMe();
  };
  playOnce(createSequenceArray(pictures_.shake), {this, onEnd});
}

}  // namespace spelling
