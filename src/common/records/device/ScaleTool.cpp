/*
 * Converts design coordinates to stage coordinates in two ways. The translate functions use one
 * scale for both axes and shift the result to centre it; the rescale functions stretch each axis
 * by itself. The centre and align functions place an object by its present width and height, so it
 * must have its final size before the call. Screen size and scale are read anew on each call.
 */
#include "common/records/device/ScaleTool.h"

#include <cmath>

#include "common/records/FlashVarsVO.h"
#include "common/records/QMStaticVars.h"
#include "common/tools/consts/LayoutConsts.h"
#include "stage/library/Clip.h"

namespace common {

namespace {

constexpr double DESIGN_WIDTH = LayoutConsts::DEFAULT_X_RES;
constexpr double DESIGN_HEIGHT = LayoutConsts::DEFAULT_Y_RES;

// Halves go up, also below zero: 2.5 becomes 3 and -2.5 becomes -2, where std::round would give
// -3.
double nearest(double value) { return std::floor(value + 0.5); }

}  // namespace

double ScaleTool::translateX(double origX, bool nudgeIsRequired) {
  const double nudge = nudgeIsRequired ? std::trunc((screenResX() - DESIGN_WIDTH * scaleAmount()) / 2) : 0;
  return origX * scaleAmount() + nudge;
}

double ScaleTool::translateY(double origY, bool nudgeIsRequired) {
  // The scale amount is the larger of the two axis scales, so it differs from the height's only if
  // the width's won. Then the height overflows: at scale 1.25 on 1280 × 800 the nudge is (800 -
  // 960) / 2 = -80, and y 100 becomes 125 - 80 = 45.
  const bool widthDecided = yScaleAmount() != scaleAmount();
  const double nudge =
      nudgeIsRequired && widthDecided ? std::trunc((screenResY() - DESIGN_HEIGHT * scaleAmount()) / 2) : 0;
  return origY * scaleAmount() + nudge;
}

stage::Point ScaleTool::translatePoint(double origX, double origY, bool nudgeIsRequired) {
  return {translateX(origX, nudgeIsRequired), translateY(origY, nudgeIsRequired)};
}

double ScaleTool::rescaleX(double origX) { return nearest(rescaleW(origX)); }
double ScaleTool::rescaleY(double origY) { return nearest(rescaleH(origY)); }
double ScaleTool::rescaleW(double origW) { return screenResX() / DESIGN_WIDTH * origW; }
double ScaleTool::rescaleH(double origH) { return screenResY() / DESIGN_HEIGHT * origH; }

void ScaleTool::centreMC(stage::DisplayObject* object) {
  centreXMC(object);
  centreYMC(object);
}

void ScaleTool::centreXMC(stage::DisplayObject* object) {
  object->setX(std::trunc(screenResX() / 2.0 - object->width() / 2));
}

void ScaleTool::centreYMC(stage::DisplayObject* object) {
  object->setY(std::trunc(screenResY() / 2.0 - object->height() / 2));
}

void ScaleTool::alignMCToLeft(stage::DisplayObject* object, double offset) {
  object->setX(offset * scaleAmount());
}

void ScaleTool::alignMCToRight(stage::DisplayObject* object, double offset) {
  // The width is already in stage pixels, so only the offset is scaled: 1280 - 200 - 10 × 1.25 =
  // 1067.5.
  object->setX(screenResX() - object->width() - offset * scaleAmount());
}

void ScaleTool::alignMCToTop(stage::DisplayObject* object, double offset) {
  object->setY(offset * scaleAmount());
}

void ScaleTool::alignMCToBottom(stage::DisplayObject* object, double offset) {
  object->setY(screenResY() - object->height() - offset * scaleAmount());
}

// Call it once per container: it reads each clip's present place as design units, so a second call
// would scale and shift it again.
void ScaleTool::scaleMCChildren(stage::Container* container) {
  for (int i = 0; i < container->childCount(); ++i)
    if (auto* clip = dynamic_cast<stage::Clip*>(container->childAt(i)))
      clip->setPlace(translateX(clip->x()), translateY(clip->y()));
}

int ScaleTool::screenResX() { return FlashVarsVO::getInstance().screenResolutionX(); }
int ScaleTool::screenResY() { return FlashVarsVO::getInstance().screenResolutionY(); }
double ScaleTool::yScaleAmount() { return FlashVarsVO::getInstance().yScaleAmount(); }
double ScaleTool::scaleAmount() { return QMStaticVars::scaleAmount(); }

// On a stage 1280 wide at scale 1 this is 1280 / 1024 = 1.25.
double ScaleTool::widthScaleAmount() { return screenResX() / (DESIGN_WIDTH * scaleAmount()); }

}  // namespace common
