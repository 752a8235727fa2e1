#pragma once

#include "common/specialmodel/FlashVarsVO.h"
#include "stage/display/Container.h"

namespace common {

// Turns places and sizes of the design space, 1024 × 768, into places and sizes on the stage. Every screen and
// component has one. The nudge centres the scaled design space on the stage.
class ScaleTool {
 public:
  explicit ScaleTool(const FlashVarsVO& flashVarsVO) : flashVarsVO_(&flashVarsVO) {}

  double translateX(double origX, bool nudgeIsRequired = true) const;
  double translateY(double origY, bool nudgeIsRequired = true) const;
  stage::Point translatePoint(double origX, double origY, bool nudgeIsRequired = true) const;

  // Stretched to the stage, whatever the scale amount; places in whole pixels, sizes with their fractions.
  double rescaleX(double origX) const;
  double rescaleY(double origY) const;
  double rescaleW(double origW) const;
  double rescaleH(double origH) const;

  void centreMC(stage::DisplayObject* object) const;
  void centreXMC(stage::DisplayObject* object) const;
  void centreYMC(stage::DisplayObject* object) const;
  // Offsets are in design units.
  void alignMCToLeft(stage::DisplayObject* object, double offset = 0) const;
  void alignMCToRight(stage::DisplayObject* object, double offset = 0) const;
  void alignMCToTop(stage::DisplayObject* object, double offset = 0) const;
  void alignMCToBottom(stage::DisplayObject* object, double offset = 0) const;
  // Places the clips that stand directly in the container; their sizes stay.
  void scaleMCChildren(stage::Container* container) const;

  int screenResX() const { return flashVarsVO_->screenResolutionX(); }
  int screenResY() const { return flashVarsVO_->screenResolutionY(); }
  double scaleAmount() const;
  double yScaleAmount() const { return flashVarsVO_->yScaleAmount(); }
  // How much wider the stage is than the scaled design space.
  double widthScaleAmount() const;

 private:
  const FlashVarsVO* flashVarsVO_;
};

}  // namespace common
