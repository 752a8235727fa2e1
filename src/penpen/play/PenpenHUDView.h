#pragma once

#include <cmath>

#include "arcade/play/HUDShell.h"
#include "penpen/game/PenpenConsts.h"

namespace penpen {

// Lives, fuel, and the points of the round.
class PenpenHUDView : public arcade::HUDShell {
 public:
  PenpenHUDView() : HUDShell(ITEMS) {}

 protected:
  void ripSprites() override {
    spriteRipper->ripSprite(art("UiHUDIconPenpen"), PENPEN_HUD_ICON_LIVES);
    spriteRipper->ripSprite(art("UiHUDIconPenpenFuel"), PENPEN_HUD_ICON_FUEL);
    spriteRipper->ripSprite(art("UiHUDIconPenpenFish"), PENPEN_HUD_ICON_FISH);
  }

 private:
  static constexpr const char* PENPEN_HUD_ICON_LIVES = "PenpenHUDView.PENPEN_HUD_ICON_LIVES";
  static constexpr const char* PENPEN_HUD_ICON_FUEL = "PenpenHUDView.PENPEN_HUD_ICON_FUEL";
  static constexpr const char* PENPEN_HUD_ICON_FISH = "PenpenHUDView.PENPEN_HUD_ICON_FISH";

  static constexpr arcade::HUDItem ITEMS[] = {
      {.key = HUDConsts::LIVES, .iconOrLabel = PENPEN_HUD_ICON_LIVES, .delimiter = "x", .maxValueWidth = 50},
      {.key = HUDConsts::FUEL,
       .iconOrLabel = PENPEN_HUD_ICON_FUEL,
       .maxValueWidth = 75,
       .format = [](double fuel) { return stage::numberText(std::floor(fuel)); }},
      {.key = HUDConsts::POINTS, .iconOrLabel = PENPEN_HUD_ICON_FISH, .maxValueWidth = 150}};
};

}  // namespace penpen
