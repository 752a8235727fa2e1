#include "comprehension/exercise/NavAnswerDot.h"

#include "stage/input/PointerEvent.h"

namespace comprehension {

using stage::PointerEvent;

namespace {

// Pictures of the dot. A dot that was reached is followed by the same one under the pointer.
constexpr int NOT_REACHED = 0;
constexpr int REACHED[] = {1, 4, 7};
constexpr int CURRENT[] = {3, 6, 9};

}  // namespace

void NavAnswerDot::setupDot(common::SpriteRipper* spriteRipper, std::string_view spriteName) {
  setupAnimatedSpriteComponent(spriteRipper, spriteName);
  isAnimated = false;
}

void NavAnswerDot::setReach(Reach reach) {
  reach_ = reach;
  show();
}

void NavAnswerDot::setMark(Mark mark) {
  mark_ = mark;
  show();
}

void NavAnswerDot::show() {
  const int mark = static_cast<int>(mark_);
  const int reached = REACHED[mark] + (isUnderPointer_ ? 1 : 0);
  overrideCurAnimFrame(reach_ == Reach::NOT_REACHED ? NOT_REACHED
                       : reach_ == Reach::CURRENT   ? CURRENT[mark]
                                                    : reached);
  setHandCursor(reach_ == Reach::REACHED);
}

void NavAnswerDot::enableMe() {
  AnimatedSpriteComponent::enableMe();
  addEventListener(PointerEvent::ENTER, this, &NavAnswerDot::onOver);
  addEventListener(PointerEvent::LEAVE, this, &NavAnswerDot::onOut);
  addEventListener(PointerEvent::PRESS, this, &NavAnswerDot::onPress);
}

void NavAnswerDot::disableMe() {
  AnimatedSpriteComponent::disableMe();
  removeEventListener(PointerEvent::ENTER, this, &NavAnswerDot::onOver);
  removeEventListener(PointerEvent::LEAVE, this, &NavAnswerDot::onOut);
  removeEventListener(PointerEvent::PRESS, this, &NavAnswerDot::onPress);
}

void NavAnswerDot::showPointer(bool isOver) {
  isUnderPointer_ = isOver;
  show();
}

void NavAnswerDot::onPress() {
  if (reach_ == Reach::REACHED) dispatchEvent(stage::Event(EVENT_CLICKED));
}

}  // namespace comprehension
