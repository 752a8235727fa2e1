#include "spelling/games/wordmonster/DragableTextSpriteComponent.h"

#include "stage/input/Drag.h"
#include "stage/input/PointerEvent.h"
#include "stage/time/Timers.h"

namespace spelling {

using stage::PointerEvent;

namespace {

constexpr double SECONDS_HOME = 0.5;

}  // namespace

void DragableTextSpriteComponent::setupDragableTextSpriteComponent(const std::string& word, int fontSize,
                                                                   const stage::Point& position) {
  setName(word);
  const auto text = createText(word, 0, 0, {.fontSize = fontSize});
  setChildrenTakeInput(false);
  // It is picked up between its letters too.
  graphics().fillRectangle({0, 0, text->width(), text->height()}, 0, 0);
  addEventListener(stage::Drag::MOVED, this, [this] { sendEvent(DRAG_MOVED); });
  addEventListener(stage::Drag::ENDED, this, &DragableTextSpriteComponent::releaseDrag);
  enableTween(SECONDS_HOME);
  home_ = position;
  setPosition(home_);
}

void DragableTextSpriteComponent::tweenHome(double delay) {
  const auto fly = [this] {
    setVisible(true);
    tweenTo(home_);
  };
  stage::Timers::instance().callLater(delay, {this, fly});
}

void DragableTextSpriteComponent::enableMe() {
  QMComponent::enableMe();
  addEventListener(PointerEvent::PRESS, this, &DragableTextSpriteComponent::startDrag);
}

void DragableTextSpriteComponent::disableMe() {
  QMComponent::disableMe();
  removeEventListener(PointerEvent::PRESS, this, &DragableTextSpriteComponent::startDrag);
  if (!std::exchange(isDragged_, false)) return;
  stage::Drag::instance().stop();
  tweenHome();
}

void DragableTextSpriteComponent::startDrag() {
  if (locked() || isDragged_) return;
  isDragged_ = true;
  tween()->stop();
  stage::Drag::instance().start(this);
  sendEvent(DRAG_STARTED);
}

void DragableTextSpriteComponent::releaseDrag() {
  isDragged_ = false;
  sendEvent(DRAG_RELEASED);
}

}  // namespace spelling
