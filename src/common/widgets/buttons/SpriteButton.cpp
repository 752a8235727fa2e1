#include "common/widgets/buttons/SpriteButton.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "stage/input/Pointer.h"
#include "stage/input/PointerEvent.h"
#include "stage/input/TouchEvent.h"
#include "stage/input/Touches.h"

namespace common {

using stage::PointerEvent;
using stage::TouchEvent;

SpriteButton::SpriteButton()
    : clickSoundEffectName_(SoundEffectConsts::DEFAULT_BUTTON_CLICK),
      rollOverSoundEffectName_(SoundEffectConsts::DEFAULT_BUTTON_ROLL_OVER) {
  stage::Touches::instance().inputMode = "touchPoint";
}

void SpriteButton::setupButton(SpriteRipper* spriteRipper, std::string_view seqNameBase,
                               const std::optional<stage::Point>& point, std::string_view name) {
  seqNameBase_ = seqNameBase;
  if (point) setPosition(*point);
  if (!name.empty()) setName(name);
  setupMe(spriteRipper);
  setupDefaultLoop(seqNameBase_ + BUTTON_DEFAULT);
  setupState(State::ROLL_OVER, BUTTON_ROLL_OVER);
  setupState(State::MOUSE_DOWN, BUTTON_MOUSE_DOWN);
}

void SpriteButton::setupState(State state, const char* suffix) {
  looks_[int(state)].sequence = createSequenceArray(seqNameBase_ + suffix);
}

void SpriteButton::setupAnswerStates() {
  setupState(State::CORRECT, BUTTON_CORRECT);
  setupState(State::WRONG, BUTTON_WRONG);
}

void SpriteButton::setupCustomMouseEventRequirements(bool clickRequired, bool rollOverRequired,
                                                     bool rollOutRequired, bool mouseDownRequired,
                                                     bool mouseUpRequired) {
  clickRequired_ = clickRequired;
  rollOverRequired_ = rollOverRequired;
  rollOutRequired_ = rollOutRequired;
  mouseDownRequired_ = mouseDownRequired;
  mouseUpRequired_ = mouseUpRequired;
}

void SpriteButton::setArrayIndex(int arrayIndex) {
  if (arrayIndex_ == UNASSIGNED_ARRAY_INDEX) arrayIndex_ = arrayIndex;
}

void SpriteButton::gotoDefaultFrame() {
  switchToNewState(defaultAnimAr(), {this, &SpriteButton::defaultStateFunc});
}

void SpriteButton::enterState(State state) {
  state_ = state;
  switchToNewState(looks_[int(state)].sequence, {this, &SpriteButton::playState});
}

void SpriteButton::silence() {
  setClickSoundEffectName("");
  setRollOverSoundEffectName("");
}

std::array<SpriteButton::Input, 5> SpriteButton::inputs() {
  const bool mouse = playingOnComputer();
  return {
      {{mouse ? PointerEvent::CLICK : TouchEvent::TAP, clickRequired_, {this, &SpriteButton::onBtnClick}},
       {mouse ? PointerEvent::ENTER : TouchEvent::OVER,
        rollOverRequired_,
        {this, &SpriteButton::onBtnRollOver}},
       {mouse ? PointerEvent::LEAVE : TouchEvent::OUT, rollOutRequired_, {this, &SpriteButton::onBtnRollOut}},
       {mouse ? PointerEvent::PRESS : TouchEvent::BEGIN,
        mouseDownRequired_,
        {this, &SpriteButton::onBtnMouseDown}},
       {mouse ? PointerEvent::RELEASE : TouchEvent::END,
        mouseUpRequired_,
        {this, &SpriteButton::onBtnMouseUp}}}};
}

void SpriteButton::listen() {
  for (const Input& input : inputs())
    if (input.required) addEventListener(input.type, input.listener);
}

void SpriteButton::stopListening() {
  for (const Input& input : inputs()) removeEventListener(input.type, input.listener);
}

void SpriteButton::onBtnRollOver() {
  if (locked()) return;
  gotoRollOverFrame();
  sendEvent(ROLL_OVER);
  playSound(rollOverSoundEffectName_);
}

void SpriteButton::playSound(const std::string& soundEffectName) {
  if (!soundEffectName.empty()) soundManager().playSFX(soundEffectName);
}

void SpriteButton::onBtnRollOut() {
  if (locked()) return;
  gotoDefaultFrame();
  sendEvent(ROLL_OUT);
}

void SpriteButton::onBtnMouseDown() {
  if (locked()) return;
  gotoMouseDownFrame();
  sendEvent(MOUSE_DOWN);
}

void SpriteButton::onBtnMouseUp() {
  if (locked()) return;
  gotoDefaultFrame();
  sendEvent(MOUSE_UP);
}

void SpriteButton::enableMe() {
  AnimatedSpriteComponent::enableMe();
  setChildrenTakeInput(false);
  if (deactivated_) return;
  setHandCursor(true);
  listen();
}

void SpriteButton::disableMe() {
  AnimatedSpriteComponent::disableMe();
  setHandCursor(false);
  stopListening();
}

void SpriteButton::lockMe() {
  if (answered_) return;
  AnimatedSpriteComponent::lockMe();
  gotoLockedFrame();
  sendEvent(LOCK, true);
}

void SpriteButton::unlockMe() {
  if (answered_) return;
  AnimatedSpriteComponent::unlockMe();
  const bool underPointer = isUnderPointer();
  underPointer ? gotoRollOverFrame() : gotoDefaultFrame();
  sendEvent(underPointer ? UNLOCK_MOUSE_STILL_OVER : UNLOCK);
}

void SpriteButton::deactivateMe() {
  deactivated_ = true;
  setHandCursor(false);
  gotoDeactivatedFrame();
  stopListening();
}

void SpriteButton::activateMe() {
  deactivated_ = false;
  isUnderPointer() ? gotoRollOverFrame() : gotoDefaultFrame();
  if (!enabled()) return;
  setHandCursor(true);
  listen();
}

void SpriteButton::correct() {
  gotoCorrectFrame();
  answer();
}

void SpriteButton::wrong() {
  gotoWrongFrame();
  answer();
}

void SpriteButton::answer() {
  answered_ = true;
  updateSkin();
  AnimatedSpriteComponent::lockMe();
}

bool SpriteButton::isUnderPointer() const {
  const stage::Pointer& pointer = stage::Pointer::instance();
  // A finger that was lifted points at nothing.
  return (playingOnComputer() || pointer.pressed()) && shapeContains(pointer.position());
}

void SpriteButton::clearComponentData() {
  for (Look& look : looks_) look.sequence.clear();
  AnimatedSpriteComponent::clearComponentData();
}

}  // namespace common
