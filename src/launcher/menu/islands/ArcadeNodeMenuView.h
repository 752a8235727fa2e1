#pragma once

#include "launcher/menu/ArcadeGame.h"
#include "launcher/menu/islands/FloatingIslandMenuView.h"

namespace launcher {

// The arcade games that the app has.
class ArcadeNodeMenuView : public FloatingIslandMenuView {
 public:
  // A CustomEvent with the game's key in common::ArcadeConsts.
  static constexpr const char* LOAD_ARCADE_GAME = "ArcadeMenuView.LoadArcadeGame";

  using FloatingIslandMenuView::FloatingIslandMenuView;

  // The pictures of all games that the app has.
  static void rip(common::SpriteRipper& spriteRipper);

 protected:
  void populateView() override;
  void onFloatingIslandSelected(int index) override;

 private:
  std::vector<ArcadeGame> games_ = ArcadeGame::built();
};

}  // namespace launcher
