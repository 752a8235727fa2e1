#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "stage/time/Tween.h"

namespace arcade {

// A knob in a ring that follows the pointer and springs back.
class UIJoystickComponent : public common::QMComponent {
 public:
  // Once in every frame while it is dragged: {deltaX, deltaY, distanceFromOrigin, curve}. The deltas are the
  // knob's way from the middle, in pixels; the curve is its part of the longest way.
  static constexpr const char* JOYSTICK_MOVED = "UIJoystickComponent.joystickMoved";
  static constexpr const char* JOYSTICK_DRAG_STARTED = "UIJoystickComponent.joystickDragStarted";
  // At every release of the pointer, wherever it was pressed.
  static constexpr const char* JOYSTICK_DRAG_STOPPED = "UIJoystickComponent.joystickDragStopped";

  UIJoystickComponent() { isAnimated = true; }

  // Without a radius, in pixels, the knob goes as far as the ring.
  void setupJoystick(common::SpriteRipper* spriteRipper, stage::LibraryClass* ringAsset,
                     stage::LibraryClass* knobAsset, double dragRadius = 0);

  void enableMe() override;
  void disableMe() override;
  void animateMe() override;

 private:
  void startDrag();
  void stopDrag();
  void follow();

  stage::Ref<common::QMComponent> knob_;
  stage::Point origin_;
  stage::Point grip_;
  double dragRadius_ = 0;
  bool isDragged_ = false;
};

}  // namespace arcade
