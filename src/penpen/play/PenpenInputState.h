#pragma once

#include "arcade/game/QMInputState.h"
#include "penpen/game/PenpenGameManager.h"
#include "stage/input/Keys.h"

namespace penpen {

// Who holds the space bar or the pointer flies up.
class PenpenInputState : public arcade::QMInputState {
 public:
  explicit PenpenInputState(const stage::Ref<arcade::QMGameManager>& gameManager)
      : QMInputState(gameManager) {
    whitelistKey(stage::keys::SPACE);
  }

  void execute(const std::vector<arcade::QMInputEntry>& entries) override {
    QMInputState::execute(entries);
    gameManager<PenpenGameManager>()->setNeedsToApplyThrust(isKeyDown(stage::keys::SPACE) || isMouseDown());
  }
};

}  // namespace penpen
