#include "launcher/menu/mainmenu/GesturePrompt.h"

namespace launcher {

namespace {

constexpr double FADE_IN_SECONDS = 0.3;
constexpr double SLIDE_SECONDS = 1;
constexpr double FADE_OUT_SECONDS = 0.5;
constexpr double SLIDE_END_X = 100;

}  // namespace

void GesturePrompt::setupGesturePrompt(common::SpriteRipper* spriteRipper, std::string_view sequenceName,
                                       const stage::Point& point) {
  home_ = point;
  setupAnimatedSpriteComponent(spriteRipper, sequenceName, point);
  setFrameSkip(FRAME_SKIP_1);
  freezeAnim();
  setVisible(false);
  setTakesInput(false);
  setChildrenTakeInput(false);
}

void GesturePrompt::runHandAnimation() {
  stopHandAnimation();
  setOpacity(0);
  setVisible(true);
  move("alpha", 1, FADE_IN_SECONDS, &GesturePrompt::startFrames);
}

void GesturePrompt::startFrames() { setStateFunc({this, &GesturePrompt::handStateFunc}); }

void GesturePrompt::handStateFunc() {
  updateCurAnimFrame(false);
  if (!isOnLastFrame()) return;
  freezeAnim();
  move("x", SLIDE_END_X, SLIDE_SECONDS, &GesturePrompt::fadeOut);
}

void GesturePrompt::fadeOut() { move("alpha", 0, FADE_OUT_SECONDS, &GesturePrompt::stopHandAnimation); }

void GesturePrompt::stopHandAnimation() {
  if (step_) std::exchange(step_, nullptr)->stop();
  freezeAnim();
  setVisible(false);
  overrideCurAnimFrame(0);
  setPlace(home_.x, home_.y);
}

void GesturePrompt::move(std::string_view property, double value, double seconds,
                         void (GesturePrompt::*next)()) {
  step_ = stage::make<stage::Tween>(this, seconds);
  step_->onComplete({this, next});
  step_->to(property, value);
}

void GesturePrompt::enableMe() {
  AnimatedSpriteComponent::enableMe();
  if (step_) step_->resume();
}

void GesturePrompt::disableMe() {
  AnimatedSpriteComponent::disableMe();
  if (step_) step_->pause();
}

}  // namespace launcher
