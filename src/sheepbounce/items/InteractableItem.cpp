#include "sheepbounce/items/InteractableItem.h"

namespace sheepbounce {

namespace {

// In frames
constexpr int TIME_IN_VIEW = 240;
constexpr int TIME_FLASHING = 60;

constexpr int FLASHING_FRAME_SKIP = 2;

}  // namespace

InteractableItem::InteractableItem(const std::string& spriteKey, double radius)
    : QMPhysicsEntity(spriteKey, nullptr, stage::Body::Type::KINEMATIC) {
  const auto shape = stage::Shape::circle(radius);
  shape->setSensor(true);
  body()->add(shape);
}

void InteractableItem::hasBeenCollected() {
  body()->clearTags();
  enter(STATE_USER_INTERACTED);
}

void InteractableItem::update() {
  switch (currentState_) {
    case STATE_INITIALISED: enter(STATE_RUNNING); break;
    case STATE_RUNNING:
      turn();
      if (++counter_ < TIME_IN_VIEW) break;
      enter(STATE_TIME_RUNNING_OUT);
      flash();
      break;
    case STATE_TIME_RUNNING_OUT:
      turn();
      if (++counter_ >= TIME_FLASHING) leave();
      break;
    case STATE_USER_INTERACTED: showCollected(++counter_); break;
    case STATE_EXIT: markForDeletion(); break;
  }
  QMPhysicsEntity::update();
}

void InteractableItem::playFlashing(int start, int end) {
  setFrameSkip(FLASHING_FRAME_SKIP);
  play(start, end);
}

void InteractableItem::playOnce(int start, int end) {
  setFrameSkip(DEFAULT_FRAME_SKIP);
  setPlayBackMode(PlayBackMode::FORWARD);
  play(start, end);
}

void InteractableItem::enter(State state) {
  currentState_ = state;
  counter_ = 0;
}

}  // namespace sheepbounce
