#pragma once

#include "learningmenu/menuviews/islands/FloatingIslandMenuView.h"

namespace launcher {

// The arcade games.
class ArcadeNodeMenuView : public FloatingIslandMenuView {
 public:
  // A CustomEvent with the game's key in common::ArcadeConsts.
  static constexpr const char* LOAD_ARCADE_GAME = "ArcadeMenuView.LoadArcadeGame";

  using FloatingIslandMenuView::FloatingIslandMenuView;

 protected:
  void populateView() override;
  void onFloatingIslandSelected(int index) override;
};

}  // namespace launcher
