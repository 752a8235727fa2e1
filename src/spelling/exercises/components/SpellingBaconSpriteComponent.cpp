/*
 * Shows a word on an animated character's sign. enter() plays the entrance with the word hidden,
 * then starts the default loop, places and shows the word, and calls the given step; leave() hides
 * the word first and the whole picture once its sequence has ended. Setup must come before both,
 * since it makes the text they use.
 */
#include "spelling/exercises/components/SpellingBaconSpriteComponent.h"

#include "common/consts/ColourConsts.h"

namespace spelling {

namespace {

// Of the middle of the picture
constexpr double SIGN_X = 1.15;
constexpr double SIGN_Y = 1.05;

}  // namespace

void SpellingBaconSpriteComponent::setupBaconSpriteComponent(common::SpriteRipper* spriteRipper,
                                                             const stage::Point& position, int fontSize) {
  setupAnimatedSpriteComponent(spriteRipper, BACON_DEFAULT, position);
  setVisible(false);
  setFrameSkip(FRAME_SKIP_2);
  text_ = createText("", 0, 0, {.fontSize = fontSize, .fontColor = common::ColourConsts::WHITE});
}

void SpellingBaconSpriteComponent::enter(const std::string& word, const stage::Callback<>& then) {
  text_->setText(word);
  text_->setVisible(false);
  const auto show = [this, then] {
    playDefaultLoop();
    // The factors stretch the margins, not the middle: a word 100 wide on a picture 200 wide
    // stands at 50 * 1.15 = 57.5. The sum needs the word's size, so it follows setText().
    text_->setPlace((skinWidth() - text_->width()) / 2 * SIGN_X,
                    (skinHeight() - text_->height()) / 2 * SIGN_Y);
    text_->setVisible(true);
    then();
  };
  playOnce(createSequenceArray(BACON_ENTER), {this, show});
  updateSkin();
  setVisible(true);
}

void SpellingBaconSpriteComponent::leave(const char* sequenceName) {
  text_->setVisible(false);
  playOnce(createSequenceArray(sequenceName), {this, [this] { setVisible(false); }});
}

}  // namespace spelling
