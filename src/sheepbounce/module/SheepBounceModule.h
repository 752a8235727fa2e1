#pragma once

#include "arcade/module/ArcadeModule.h"

namespace sheepbounce {

// The sheep game: Cloud the sheep is kept bouncing while the clock runs.
class SheepBounceModule : public arcade::ArcadeModule {
 public:
  static constexpr const char* NAME = "SheepBounceModule";
  static constexpr const char* RESTART_GAME = "SheepBounceModule.restartGame";

  SheepBounceModule();

  // The results are {highScore}.
  void showGameCompletePopup(const stage::Value& results);

 protected:
  void setupFacade() override;
};

}  // namespace sheepbounce
