#include "common/widgets/pictures/MunchingSpriteComponent.h"

namespace common {

namespace {

constexpr int EXTRA_CHEWS = 2;
// The pictures of one chew end before this one.
constexpr int LAST_MUNCH_FRAME = 6;

}  // namespace

void MunchingSpriteComponent::setupMunchingSpriteComponent(SpriteRipper* spriteRipper,
                                                           const Sequences& sequences,
                                                           const stage::Point& position) {
  setupAnimatedSpriteComponent(spriteRipper, sequences.idle, position);
  setFrameSkip(FRAME_SKIP_6);
  openAnimAr_ = createSequenceArray(sequences.open);
  const Sequence meal = createSequenceArray(sequences.eat);
  const auto chewEnd = meal.begin() + std::min<std::size_t>(LAST_MUNCH_FRAME, meal.size());
  for (int i = 0; i < EXTRA_CHEWS; ++i) eatAnimAr_.insert(eatAnimAr_.end(), meal.begin(), chewEnd);
  eatAnimAr_.insert(eatAnimAr_.end(), meal.begin(), meal.end());
}

void MunchingSpriteComponent::openMouth() {
  mouthIsOpen_ = true;
  setFrameSkip(FRAME_SKIP_2);
  playOnce(openAnimAr_);
}

void MunchingSpriteComponent::closeMouth() { shutMouth({this, &MunchingSpriteComponent::rest}); }

void MunchingSpriteComponent::eat() {
  shutMouth({this, [this] { play(eatAnimAr_); }});
}

void MunchingSpriteComponent::play(const Sequence& sequence) {
  mouthIsOpen_ = false;
  setFrameSkip(FRAME_SKIP_2);
  playOnce(sequence, {this, &MunchingSpriteComponent::rest});
}

void MunchingSpriteComponent::shutMouth(const stage::Callback<>& then) {
  const int opened = mouthIsOpen_ ? getCurAnimFrame() : 0;
  mouthIsOpen_ = false;
  setFrameSkip(FRAME_SKIP_2);
  playOnce(openAnimAr_, then, true);
  setCurAnimFrame(opened);
}

void MunchingSpriteComponent::rest() {
  setFrameSkip(FRAME_SKIP_6);
  playDefaultLoop();
}

}  // namespace common
