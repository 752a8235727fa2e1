#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace common {

// A shift key of the on-screen keyboard: a dark button while shift is off, a light one while it is on. The
// keyboard owns two and keeps them alike.
class ShiftKeyComponent : public QMComponent {
 public:
  // Sent when it was pressed.
  static constexpr const char* ENTER_IDLE_STATE = "ShiftKeyComponent.EnterIdleState";
  static constexpr const char* ENTER_SINGLE_TAP_STATE = "ShiftKeyComponent.EnterSingleTapState";

  // What must be in the ripper.
  static constexpr const char* DARK_BTN = "ShiftKeyComponent.darkBtn";
  static constexpr const char* LIGHT_BTN = "ShiftKeyComponent.lightBtn";
  static constexpr const char* IDLE_ICON = "ShiftKeyComponent.idleIcon";
  static constexpr const char* DOUBLE_TAP_ICON = "ShiftKeyComponent.doubleTapIcon";

  ShiftKeyComponent() { isAnimated = true; }
  void setupShiftKeyComponent(SpriteRipper* spriteRipper, double unscaledX, double unscaledY);

  void goToIdleState() { show(false); }
  void goToSingleTapState() { show(true); }

  void enableMe() override;
  void disableMe() override;

 private:
  void show(bool isOn);
  void onButtonClick(stage::Event& event);

  stage::Ref<ButtonComponent> dark_ = stage::make<ButtonComponent>();
  stage::Ref<ButtonComponent> light_ = stage::make<ButtonComponent>();
};

}  // namespace common
