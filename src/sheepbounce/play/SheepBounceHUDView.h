#pragma once

#include "arcade/play/HUDShell.h"
#include "sheepbounce/game/SheepBounceGameManager.h"

namespace sheepbounce {

// The scores and the time that is left.
class SheepBounceHUDView : public arcade::HUDShell {
 public:
  SheepBounceHUDView() : HUDShell(ITEMS) {}

 protected:
  void ripSprites() override { spriteRipper->ripSprite(art("UiHUDIconTime"), TIME_ICON); }

 private:
  using Game = SheepBounceGameManager;

  static constexpr const char* TIME_ICON = "UiHUDTime";
  static constexpr arcade::HUDItem ITEMS[] = {
      {.key = Game::ALL_TIME_HIGH_SCORE, .iconOrLabel = "Best Score"},
      {.key = Game::CURRENT_HIGH_SCORE, .iconOrLabel = "High Score"},
      {.key = Game::CURRENT_SCORE, .iconOrLabel = "Score"},
      {.key = Game::TIME, .iconOrLabel = TIME_ICON, .delimiter = "x"}};
};

}  // namespace sheepbounce
