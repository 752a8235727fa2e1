#pragma once

#include "customspelling/view/parts/CSGameTable.h"

namespace customspelling {

// The results of the chosen list in all games.
class CSResultsGridComponent : public CSGameTable {
 public:
  static constexpr int NUM_COLS = 3;

  CSResultsGridComponent();

  // The width is in design units.
  void setupCSResultsGrid(common::SpriteRipper* spriteRipper, double rowWidth);
  bool haveRecordedAtLeastOneScore() const { return haveRecordedAtLeastOneScore_; }

 protected:
  stage::Ref<common::QMComponent> makePiece(const common::SpellingGameObject& game) override;

 private:
  bool haveRecordedAtLeastOneScore_ = false;
};

}  // namespace customspelling
