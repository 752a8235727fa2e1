#include "spelling/games/wordbuilder2/STotemSpriteComponent.h"

#include "common/tools/consts/ColourConsts.h"
#include "common/tools/consts/KeyboardConsts.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/events/InputTextEvent.h"
#include "spelling/games/CentredText.h"
#include "spelling/games/RandomEffect.h"

namespace spelling {

using common::InputTextEvent;
using Effects = common::SoundEffectConsts;

namespace {

constexpr const char* SCRAPES[] = {
    Effects::WORD_BUILDER_2_STONE_SCRAPE_SHORT_1, Effects::WORD_BUILDER_2_STONE_SCRAPE_SHORT_2,
    Effects::WORD_BUILDER_2_STONE_SCRAPE_SHORT_3, Effects::WORD_BUILDER_2_STONE_SCRAPE_SHORT_4,
    Effects::WORD_BUILDER_2_STONE_SCRAPE_SHORT_5};

constexpr double FONT_SIZE = 40;
// Where the statue holds its letter.
constexpr stage::Rectangle LETTER_BOX = {5, 25, 48, 53};
// So deep that no ear looks out of the waves.
constexpr double DEPTH = 14;
// In every frame
constexpr double SPEED = 2;

}  // namespace

void STotemSpriteComponent::setupTotemSprite(common::SpriteRipper* spriteRipper, const stage::Point& position,
                                             double scale) {
  waterline_ = position.y;
  setupAnimatedSpriteComponent(spriteRipper, DEFAULT_SEQUENCE, stage::Point{position.x, loweredY()});
  setFrameSkip(FRAME_SKIP_2);
  scale_ = scale;
  text_ = createText("", 0, 0,
                     {.fontSize = std::trunc(FONT_SIZE * scale), .fontColor = common::ColourConsts::WHITE});
  setChildrenTakeInput(false);
}

void STotemSpriteComponent::show(const std::string& letter) {
  letter_ = letter;
  isShown_ = true;
  isCorrectAnswer_ = letter == " " || !common::KeyboardConsts::canCharacterBeAppended(letter);
  text_->createTextFromString("");
  if (isCorrectAnswer_) writeLetter();
}

void STotemSpriteComponent::hide() { isShown_ = false; }

double STotemSpriteComponent::loweredY() const { return waterline_ + DEPTH * scaleAmount(); }

void STotemSpriteComponent::moveLoop() {
  const double goal = isShown_ ? waterline_ - SHOWN_PART * skinHeight() : loweredY();
  const double step = SPEED * scaleAmount();
  setY(y() + std::clamp(goal - y(), -step, step));
}

void STotemSpriteComponent::writeLetter() {
  text_->createTextFromString(letter_);
  centreText(*text_, LETTER_BOX, scale_ * scaleAmount());
}

// ---- Typing

void STotemSpriteComponent::onTap() {
  if (isWaiting()) selectMe();
}

void STotemSpriteComponent::selectMe() {
  dispatchEvent(InputTextEvent(
      InputTextEvent::INPUT_TEXT_SELECTED, this, true, true,
      {.dontMoveView = true, .showHide = false, .showDelete = false, .showEnter = false, .enterText = ""}));
}

void STotemSpriteComponent::selected() {
  isSelected_ = true;
  rest();
}

void STotemSpriteComponent::unselected() {
  isSelected_ = false;
  rest();
}

void STotemSpriteComponent::rest() {
  if (isSelected_)
    switchToNewState(createSequenceArray(SELECTED_SEQUENCE),
                     {this, &STotemSpriteComponent::defaultStateFunc});
  else
    playDefaultLoop();
}

void STotemSpriteComponent::addCharacter(const std::string& character, bool) {
  if (!isWaiting()) return;
  const bool isRight = character == letter_;
  if (isRight) {
    isCorrectAnswer_ = true;
    writeLetter();
    playOneOf(SCRAPES);
  } else {
    lastEnteredString_ = character;
  }
  sendEvent(isRight ? CORRECT_ANSWER : WRONG_ANSWER);
  playOnce(createSequenceArray(isRight ? RIGHT_SEQUENCE : WRONG_SEQUENCE),
           {this, &STotemSpriteComponent::rest});
}

}  // namespace spelling
