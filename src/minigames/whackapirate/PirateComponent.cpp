/*
 * Takes a pirate through one appearance: it rises to the peak of its kind, waits there, sinks
 * behind the bush and is destroyed for later use. Setup chooses the kind and resets the state, and
 * move() advances it once a frame. A whack cuts this short by sending the pirate down with its hit
 * picture. A thrower announces its throw when its wait has run out.
 */
#include "minigames/whackapirate/PirateComponent.h"

#include <algorithm>

namespace minigames {

struct PirateComponent::Kind {
  std::string_view name;
  int points;
  // Frames at the top.
  int pauseTime;
  // In design units.
  double peak;
  bool throws = false;
};

// In the order of their pictures. Those of the same pirates when they are hit follow.
const PirateComponent::Kind PirateComponent::KINDS[] = {
    {TYPE_CABIN_BOY, 10, 100, -40},           {TYPE_PIRATE, 50, 75, -23},
    {TYPE_JOKER_PIRATE, 100, 50, -30},        {TYPE_ROYAL_PIRATE, 200, 25, -50},
    {TYPE_PIRATE_THROWER, 10, 50, -30, true},
};

namespace {

bool isThird(int second) { return second % 3 == 0; }

// The royal pirate gains 1 at s = 48 while its weight is below 30, but nothing at s = 49, which is
// not divisible by three.
const std::vector<Chances::Kind> CHANCES = {
    {PirateComponent::TYPE_CABIN_BOY, 100, [](int, int) { return -2; }},
    {PirateComponent::TYPE_PIRATE, 75, [](int s, int) { return s > 45 ? -1 : 0; }},
    {PirateComponent::TYPE_JOKER_PIRATE, 20,
     [](int s, int now) { return int(s > 30 && isThird(s) && now < 15); }},
    {PirateComponent::TYPE_ROYAL_PIRATE, 5,
     [](int s, int now) { return int(s > 45 && isThird(s) && now < 30); }},
    {PirateComponent::TYPE_PIRATE_THROWER, 50, [](int s, int) { return int(s > 30 && isThird(s)); }},
};

// In design units a frame.
constexpr int BASE_MOVE_SPEED = 2;
constexpr int SECONDS_UNTIL_FASTER = 30;
// In design units.
constexpr double DOWN_BEHIND_THE_BUSH = 10;

}  // namespace

Chances PirateComponent::chances() { return {CHANCES, TYPE_CABIN_BOY}; }

void PirateComponent::setupPirateComponent(common::SpriteRipper* spriteRipper, std::string_view type,
                                           stage::Point place) {
  // The type must be one of KINDS, as kind_ is used without a check. Its index also selects the
  // picture.
  kind_ = std::ranges::find(KINDS, type, &Kind::name);
  way_ = Way::UP;
  pauseCounter_ = 0;
  alreadyHit_ = false;
  appear(spriteRipper, PIRATE_COMPONENT_NAME, place, static_cast<int>(kind_ - KINDS));
}

void PirateComponent::setSpeed(int secondsElapsed) {
  // Whole division raises the speed in steps: 2 up to second 29, 3 from second 30, 4 from second
  // 60.
  moveSpeed_ = BASE_MOVE_SPEED + secondsElapsed / SECONDS_UNTIL_FASTER;
}

int PirateComponent::getPoints() const { return kind_->points; }

void PirateComponent::gotWhacked() {
  alreadyHit_ = true;
  way_ = Way::DOWN;
  // Hit pictures follow the five normal ones, so the cabin boy goes from 0 to 5 and the thrower
  // from 4 to 9.
  setCurAnimFrame(static_cast<int>(kind_ - KINDS + std::ssize(KINDS)));
}

void PirateComponent::move() {
  // What has come to its end begins the next in the same frame.
  if (way_ == Way::UP) rise();
  if (way_ == Way::WAITING) wait();
  if (way_ == Way::DOWN) sink();
}

void PirateComponent::rise() {
  // Up is negative. With a peak of -30, a speed of 2 and scale 1, a pirate at -30 still moves to
  // -32 and begins to wait in the next frame.
  if (y() < std::trunc(kind_->peak * scaleAmount()))
    way_ = Way::WAITING;
  else
    setY(y() - moveSpeed_ * scaleAmount());
}

void PirateComponent::wait() {
  // The count is compared before it grows, so a pauseTime of 25 holds for 26 calls and the 27th
  // sends the pirate down.
  if (pauseCounter_++ <= kind_->pauseTime) return;
  way_ = Way::DOWN;
  // A whacked pirate skips this, because its way is already DOWN.
  if (kind_->throws) sendEvent(ITEM_WAS_THROWN);
}

void PirateComponent::sink() {
  if (y() < DOWN_BEHIND_THE_BUSH * scaleAmount())
    setY(y() + moveSpeed_ * scaleAmount());
  else
    destroyMe();
}

}  // namespace minigames
