#include "spelling/games/memorygame/CardComponent.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "spelling/games/CentredText.h"

namespace spelling {

namespace {

constexpr int STEPS_TO_READ = 26;
constexpr double FADE = 0.01;

}  // namespace

void CardComponent::setupCardSpriteComponent(common::SpriteRipper* spriteRipper, const std::string& word,
                                             int fontSize, const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, CARD_UNFLIPPED, position);
  setName(word);
  label_ = createText(word, 0, 0, {.fontSize = fontSize});
  centreText(*label_, {0, 0, double(skinWidth()), double(skinHeight())});
  label_->setVisible(false);
  setChildrenTakeInput(false);
}

void CardComponent::enableMe() {
  TappableSpriteComponent::enableMe();
  if (!matched_) unlockMe();
}

void CardComponent::onTap() { sendEvent(CLICK); }

// ---- Turning

void CardComponent::flip(const stage::Callback<>& then, bool isBack) {
  lockMe();
  soundManager().playSFX(common::SoundEffectConsts::MEMORY_GAME_CARD_FLIP);
  setFrameSkip(FRAME_SKIP_2);
  playOnce(createSequenceArray(CARD_FLIPPING), then, isBack);
}

void CardComponent::flipOver(bool isFirstCard) {
  const auto showWord = [this, isFirstCard] {
    label_->setVisible(true);
    if (!isFirstCard) hold(STEPS_TO_READ, {this, [this] { sendEvent(COMPARE_CARDS, true); }});
  };
  flip({this, showWord}, false);
}

void CardComponent::flipBack() {
  label_->setVisible(false);
  // It may still be on its way up.
  const int frame = getCurAnimFrame();
  flip({this, &CardComponent::lieFaceDown}, true);
  setCurAnimFrame(frame);
}

void CardComponent::lieFaceDown() {
  playOnce(createSequenceArray(CARD_FLIPPED));
  unlockMe();
}

// ---- Matched

void CardComponent::fadeOut() {
  matched_ = true;
  lockMe();
  setStateFunc({this, &CardComponent::fade});
}

void CardComponent::fade() {
  setOpacity(opacity() - FADE);
  if (opacity() > 0) return;
  setVisible(false);
  freezeAnim();
}

}  // namespace spelling
