#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// A switch with two pictures, off and on, that changes at each click; a double click is one.
class ToggleButtonComponent : public AnimatedSpriteComponent {
 public:
  static constexpr const char* TOGGLE_ON = "ToggleButton.ToggleOn";
  static constexpr const char* TOGGLE_OFF = "ToggleButton.ToggleOff";

  ToggleButtonComponent(SpriteRipper* spriteRipper, std::string_view sequenceName);

  // Both tell it by their event, also when it stood so already.
  void toggleOn() { toggle(true); }
  void toggleOff() { toggle(false); }

  void enableMe() override;
  void disableMe() override;

 protected:
  void defaultStateFunc() override {}

 private:
  void toggle(bool on);
  void onClick();
};

}  // namespace common
