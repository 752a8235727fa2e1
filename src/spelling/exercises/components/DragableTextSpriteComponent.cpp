#include "spelling/exercises/components/DragableTextSpriteComponent.h"

#include "stage/display/Stage.h"
#include "stage/input/Drag.h"
#include "stage/input/PointerEvent.h"
#include "stage/time/Timers.h"

namespace spelling {

using stage::PointerEvent;

namespace {

constexpr double FONT_SIZE = 40;
constexpr double SECONDS_HOME = 0.5;

}  // namespace

void DragableTextSpriteComponent::setupDragableTextSpriteComponent(const std::string& word,
                                                                   const stage::Point& position) {
  setName(word);
  const auto text = stage::make<common::FteTextComponent>();
  text->createTextFromString(word, {.fontSize = FONT_SIZE});
  addComponent(text);
  setChildrenTakeInput(false);
  // It is picked up between its letters too.
  graphics().fillRectangle({0, 0, text->width(), text->height()}, 0, 0);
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
  if (!isDragged_) return;
  endDrag();
  tweenHome();
}

void DragableTextSpriteComponent::startDrag() {
  if (locked() || isDragged_) return;
  isDragged_ = true;
  tween()->stop();
  stage::Drag::instance().start(this);
  stage()->addEventListener(PointerEvent::MOVE, this, &DragableTextSpriteComponent::moveDrag);
  stage()->addEventListener(PointerEvent::RELEASE, this, &DragableTextSpriteComponent::releaseDrag);
  sendEvent(DRAG_STARTED);
}

void DragableTextSpriteComponent::moveDrag() { sendEvent(DRAG_MOVED); }

void DragableTextSpriteComponent::releaseDrag() {
  endDrag();
  sendEvent(DRAG_RELEASED);
}

void DragableTextSpriteComponent::endDrag() {
  isDragged_ = false;
  stage::Drag::instance().stop();
  stage()->removeEventListener(PointerEvent::MOVE, this, &DragableTextSpriteComponent::moveDrag);
  stage()->removeEventListener(PointerEvent::RELEASE, this, &DragableTextSpriteComponent::releaseDrag);
}

}  // namespace spelling
