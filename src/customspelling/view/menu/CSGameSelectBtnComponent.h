#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/TrophySpriteComponent.h"

namespace customspelling {

// A game to play on the chosen list, with the trophy that the student has there.
class CSGameSelectBtnComponent : public common::ButtonComponent {
 public:
  static constexpr const char* TEMPLATE = "CSGameSelectBtnComponent.GameButtonTemplate";
  static constexpr const char* TROPHY = "CSGameSelectBtnComponent.TROPHY";

  // Template and icon must be in the ripper.
  void setupCSGameSelectBtnComponent(common::SpriteRipper* spriteRipper, int gameId,
                                     const std::string& gameName, const std::string& iconName);
  // One of TrophyAssignmentTool's names, in place of the trophy before.
  void updateTrophy(const std::string& trophyName);
  int gameId() const { return gameId_; }

  // The trophy stands out above the button.
  double height() const override;

 private:
  int gameId_ = 0;
  stage::Ref<common::QMComponent> label_;
  stage::Ref<common::TrophySpriteComponent> trophy_;
};

}  // namespace customspelling
