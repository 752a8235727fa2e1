/*
 * Draws a track with a filling that grows over it. waitForScoresOf() registers showProgress() at
 * the node; that stores the percentage and calls go(), which tweens the horizontal scale of the
 * filling. The filling starts at scale 0, so the bar is empty until the scores come.
 */
#include "launcher/menu/tiles/AnimatedProgressBar.h"

namespace launcher {

namespace {

struct Form {
  const char* track;
  const char* filling;
  // In design units.
  double length;
};
constexpr Form LARGE = {AnimatedProgressBar::LARGE_BAR_BG, AnimatedProgressBar::LARGE_BAR, 165};
constexpr Form SMALL = {AnimatedProgressBar::SMALL_BAR_BG, AnimatedProgressBar::SMALL_BAR, 79};

// The track's rim, in design units.
constexpr double RIM = 4;

}  // namespace

AnimatedProgressBar::AnimatedProgressBar(common::SpriteRipper* spriteRipper, bool largeBar) {
  const Form& form = largeBar ? LARGE : SMALL;
  // The full length in stage pixels, which stands for 100 percent.
  barBGWidth_ = form.length * scaleAmount();
  const stage::Point place = translatePoint(RIM, RIM, false);

  const auto track = stage::make<common::StaticSpriteComponent>();
  track->setupStaticSpriteComponent(spriteRipper, form.track);
  bar_->setupStaticSpriteComponent(spriteRipper, form.filling, place);
  const double height = bar_->skinHeight();
  const auto ends = stage::make<stage::Container>();
  // The mask has the full length and isn't scaled with the filling, so its rounded ends keep their
  // shape while the filling grows below it.
  ends->graphics().fillRounded({place.x, place.y, barBGWidth_, height}, height, height, 0);
  bar_->setMask(ends);
  bar_->setScaleX(0);

  addComponent(track);
  addComponent(bar_);
  addChild(ends);
  barTween_ = stage::make<stage::Tween>(this, bar_.get(), 1);
  barTween_->setEasing(stage::easing::quadraticOut);
}

void AnimatedProgressBar::go() {
  // The scale is the wanted width divided by the picture's own: for a full length of 165, 40
  // percent and a picture 33 wide, 66 / 33 gives 2. A picture without width would mean a division
  // by zero, so the bar stays empty then.
  if (bar_->skinWidth() > 0) barTween_->to("scaleX", barBGWidth_ * percentage_ / bar_->skinWidth());
}

void AnimatedProgressBar::waitForScoresOf(DataMenuNode& node) {
  node.waitTillScoreIsPopulated({this, &AnimatedProgressBar::showProgress});
}

void AnimatedProgressBar::showProgress(const DataMenuNode& node) {
  setPercentage(node.progressPercent());
  go();
}

}  // namespace launcher
