#pragma once

#include "launcher/menu/islands/IslandButtonComponent.h"

namespace launcher {

// One island with its name below it. It pops up, and tells of a click unless it is locked.
class FloatingIslandSelectionComponent : public common::QMComponent {
 public:
  // Plain.
  static constexpr const char* ISLAND_CLICK = "FloatingIslandSelectionComponent.IslandClick";

  // The names are sequences of the ripper.
  FloatingIslandSelectionComponent(common::SpriteRipper* spriteRipper, std::string_view buttonSpriteName,
                                   std::string_view labelSpriteName);

  void enableMe() override;
  void disableMe() override;

 private:
  void onMouseClick();
};

}  // namespace launcher
