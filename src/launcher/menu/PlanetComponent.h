#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace launcher {

// The planet behind the login screen and on the main menu, which turns about itself once a minute.
class PlanetComponent : public common::StaticSpriteComponent {
 public:
  static constexpr const char* PLANET_NAME = "PlanetName";

  // The frame must be in the ripper.
  void setupPlanetComponent(common::SpriteRipper* spriteRipper, std::string_view frameName = PLANET_NAME);
  void setAllowedToRotate(bool allowedToRotate) { allowedToRotate_ = allowedToRotate; }

  void animateMe() override;

 private:
  bool allowedToRotate_ = false;
};

}  // namespace launcher
