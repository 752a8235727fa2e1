#include "spelling/games/jigsaw/SJigsawComponent.h"

#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "spelling/games/CentredText.h"

namespace spelling {

namespace {

constexpr double SMALL = 0.5;
// Between the text and the edge where the halves meet.
constexpr double TEXT_MARGIN = 10;

}  // namespace

void SJigsawComponent::setupSJigsawComponent(common::SpriteRipper* spriteRipper, Side side, int fontSize,
                                             const stage::Point& home) {
  side_ = side;
  fontSize_ = fontSize;
  home_ = home;
  setupAnimatedSpriteComponent(spriteRipper, PICTURES[side].correct, home);
  freezeAnim();
  setScale(SMALL);
  enableTween(SECONDS_OF_GLIDE);
  bitmapText_ = createText("", 0, 0);
  setChildrenTakeInput(false);
}

void SJigsawComponent::setText(const std::string& text) {
  text_ = text;
  const double margin = TEXT_MARGIN * scaleAmount();
  const double room = skinWidth() - 3 * margin;
  bitmapText_->createTextFromString(text, {.fontSize = fontSize_});
  if (bitmapText_->width() > room)
    bitmapText_->createTextFromString(text,
                                      {.fontSize = std::floor(fontSize_ * room / bitmapText_->width())});
  const double left = bitmapSkin()->x();
  centreText(*bitmapText_, {left, 0, double(skinWidth()), double(skinHeight())});
  bitmapText_->setX(side_ == LEFT ? left + skinWidth() - margin - bitmapText_->width() : left + margin);
}

void SJigsawComponent::glide(const stage::Point& point, double scale, const stage::Callback<>& then) {
  isThere_ = false;
  onTweenComplete({this, [then] { then(); }});
  tweenParams({{"x", point.x}, {"y", point.y}, {"scaleX", scale}, {"scaleY", scale}});
}

void SJigsawComponent::moveTo(const stage::Point& point, const stage::Callback<>& then) {
  glide(point, 1, {this, [this, then] {
                     isThere_ = true;
                     then();
                   }});
}

void SJigsawComponent::goHome() { glide(home_, SMALL); }

void SJigsawComponent::goFinal(const stage::Point& point) {
  glide(point, SMALL, {this, [this] { bitmapText_->setVisible(false); }});
}

void SJigsawComponent::correct(const stage::Callback<>& then) {
  soundManager().playSFX(common::SoundEffectConsts::JIGSAW_COLLISION);
  playOnce(defaultAnimAr(), then);
}

void SJigsawComponent::wrong(const stage::Callback<>& then) {
  const auto onEnd = [this, then] {
    showIdle();
    then();
  };
  playOnce(createSequenceArray(PICTURES[side_].wrong), {this, onEnd});
}

void SJigsawComponent::showIdle() {
  playDefaultLoop();
  freezeAnim();
}

}  // namespace spelling
