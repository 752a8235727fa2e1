#pragma once

#include "arcade/game/QMInputState.h"
#include "sheepbounce/game/SheepBounceGameManager.h"

namespace sheepbounce {

// Leads the bar: after a mouse always, after a finger while it touches.
class SheepInputState : public arcade::QMInputState {
 public:
  explicit SheepInputState(const stage::Ref<SheepBounceGameManager>& manager) : QMInputState(manager) {}

  void execute(const std::vector<arcade::QMInputEntry>& entries) override;

 private:
  // Where the press was that still lasts.
  std::optional<stage::Point> held_;
  bool wasReleased_ = false;
};

}  // namespace sheepbounce
