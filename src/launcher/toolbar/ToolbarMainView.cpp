#include "launcher/toolbar/ToolbarMainView.h"

namespace launcher {

namespace {

constexpr double SIDE_SHIFT = 200;
constexpr double OPACITY_STEP = 0.2;
constexpr double GROW_SECONDS = 0.8;
constexpr double SLIDE_SECONDS = 0.5;

}  // namespace

void ToolbarMainView::setupMe() {
  const auto cover = stage::make<stage::Container>();
  cover->graphics().fillRectangle({0, 0, double(getStageWidth()), double(getStageHeight())}, 0, 0);
  addChild(cover);
  bar_ = stage::make<stage::Container>();
  addChild(bar_);
  left_ = stage::make<ToolbarLeftComponent>();
  left_->setupMe(spriteRipper);
  right_ = stage::make<ToolbarRightComponent>();
  right_->setupMe(spriteRipper, cover);
  componentsAr = {left_, right_};
  placeSide(left_, 0, SIDE_SHIFT, 550, 200);
  placeSide(right_, getStageWidth() - right_->barWidth(), -SIDE_SHIFT, 650, 300);
  const auto centre =
      createStaticSprite("ToolbarMainView.ToolbarCentre", art("ToolbarMainView.ToolbarCentre"));
  bar_->addChild(centre);
  centre->setPlace((getStageWidth() - centre->skinWidth()) / 2, 0);

  bar_->setOpacity(0);
  bar_->setScale(0.5);
  bar_->setX(getStageWidth() / 4);
  addEventListener(stage::Event::ENTER_FRAME, this, &ToolbarMainView::animateEntrance);
  enable();
}

void ToolbarMainView::placeSide(common::QMComponent* side, double x, double shift, double clipWidth,
                                double clipHeight) {
  bar_->addChild(side);
  side->setPlace(x + shift * scaleAmount(), 0);
  const auto clip = stage::make<stage::Container>();
  clip->graphics().fillRectangle({0, 0, clipWidth * scaleAmount(), clipHeight * scaleAmount()}, 0);
  clip->setX(x);
  bar_->addChild(clip);
  side->setMask(clip);
}

void ToolbarMainView::animateEntrance() {
  const int frame = frames_++;
  if (frame > DELAY_1 && bar_->opacity() < 1) bar_->setOpacity(bar_->opacity() + OPACITY_STEP);
  if (frame == DELAY_2)
    tween(bar_, GROW_SECONDS, stage::easing::elasticOut, {{"x", 0}, {"scaleX", 1}, {"scaleY", 1}});
  if (frame <= DELAY_3) return;
  removeEventListener(stage::Event::ENTER_FRAME, this, &ToolbarMainView::animateEntrance);
  tween(left_, SLIDE_SECONDS, stage::easing::bounceOut, {{"x", 0}});
  tween(right_, SLIDE_SECONDS, stage::easing::bounceOut, {{"x", getStageWidth() - right_->barWidth()}});
}

void ToolbarMainView::tween(DisplayObject* object, double seconds, stage::Easing easing,
                            const std::map<std::string, double>& values) {
  const auto tween = stage::make<stage::Tween>(this, object, seconds);
  tween->setEasing(easing);
  tween->to(values);
}

}  // namespace launcher
