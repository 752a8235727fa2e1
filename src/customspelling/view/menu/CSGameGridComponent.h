#pragma once

#include "customspelling/view/menu/CSGameSelectBtnComponent.h"
#include "customspelling/view/parts/CSGameTable.h"

namespace customspelling {

// The games to play on the chosen list.
class CSGameGridComponent : public CSGameTable {
 public:
  // A CustomEvent with the game's id.
  static constexpr const char* LAUNCH_GAME = "LaunchGame";

  CSGameGridComponent();

  // The width is in design units.
  void setupCSGameGrid(common::SpriteRipper* spriteRipper, double rowWidth);
  // Shows the trophies of the chosen list.
  void populateGameScores();

 protected:
  stage::Ref<common::QMComponent> makePiece(const common::SpellingGameObject& game) override;

 private:
  void onClick(stage::Event& event);

  std::vector<stage::Ref<CSGameSelectBtnComponent>> buttons_;
};

}  // namespace customspelling
