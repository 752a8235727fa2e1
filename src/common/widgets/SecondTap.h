#pragma once

#include "stage/display/Stage.h"

namespace common {

// Small fingers often tap twice. The second tap doesn't mean what has come under the finger since the first
// one: the screen below a message, a field that slides, the way back from the next menu.
struct SecondTap {
  // In design units: how far it may be from the first one. The short one leaves alone what stands close by.
  static constexpr double REACH = 40;
  static constexpr double SHORT_REACH = 15;

  // To be called before the change: for a moment, taps on the pointer's place do nothing.
  static void ignore(stage::Stage* stage, double reach = REACH);
  // The same for all of an object, as of a switch that the second tap would put back.
  static void ignoreOn(const stage::DisplayObject& tapped);
  // For what changes by itself, when a finger may be on its way to any place.
  static void ignoreEverywhere(stage::Stage* stage);
};

}  // namespace common
