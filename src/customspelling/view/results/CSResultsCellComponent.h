#pragma once

#include "common/widgets/QMComponent.h"
#include "customspelling/records/CSListObject.h"

namespace customspelling {

// How the student has done in one game.
class CSResultsCellComponent : public common::QMComponent {
 public:
  static constexpr const char* BACKING = "CSResultsCellComponent.backing";
  static constexpr const char* TROPHY = "CSResultsCellComponent.Trophy";

  // Backing, trophies and icon must be in the ripper.
  void setupCSResultsCellComponent(common::SpriteRipper* spriteRipper, const std::string& gameName,
                                   const std::string& iconName, int gameId, const CSListObject& list);

  double width() const override;
  double height() const override;
};

}  // namespace customspelling
