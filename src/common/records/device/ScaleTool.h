#pragma once

#include "stage/display/Container.h"

namespace common {

// Turns places and sizes of the design space, 1024 × 768, into places and sizes on the stage. The nudge
// centres the scaled design space on the stage.
struct ScaleTool {
  static double translateX(double origX, bool nudgeIsRequired = true);
  static double translateY(double origY, bool nudgeIsRequired = true);
  static stage::Point translatePoint(double origX, double origY, bool nudgeIsRequired = true);

  // Stretched to the stage, whatever the scale amount; places in whole pixels, sizes with their fractions.
  static double rescaleX(double origX);
  static double rescaleY(double origY);
  static double rescaleW(double origW);
  static double rescaleH(double origH);

  static void centreMC(stage::DisplayObject* object);
  static void centreXMC(stage::DisplayObject* object);
  static void centreYMC(stage::DisplayObject* object);
  // Offsets are in design units.
  static void alignMCToLeft(stage::DisplayObject* object, double offset = 0);
  static void alignMCToRight(stage::DisplayObject* object, double offset = 0);
  static void alignMCToTop(stage::DisplayObject* object, double offset = 0);
  static void alignMCToBottom(stage::DisplayObject* object, double offset = 0);
  // Places the clips that stand directly in the container; their sizes stay.
  static void scaleMCChildren(stage::Container* container);

  static int screenResX();
  static int screenResY();
  static double scaleAmount();
  static double yScaleAmount();
  // How much wider the stage is than the scaled design space.
  static double widthScaleAmount();
};

}  // namespace common
