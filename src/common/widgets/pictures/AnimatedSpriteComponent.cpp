#include "common/widgets/pictures/AnimatedSpriteComponent.h"

#include "common/tools/QMLogger.h"

namespace common {

void AnimatedSpriteComponent::setupAnimatedSpriteComponent(SpriteRipper* spriteRipper,
                                                           std::string_view sequenceName,
                                                           const std::optional<stage::Point>& point) {
  setName(sequenceName);
  setupMe(spriteRipper);
  setupDefaultLoop(sequenceName);
  if (point) setPosition(*point);
}

void AnimatedSpriteComponent::setupDefaultLoop(std::string_view sequenceName) {
  sequenceName_ = sequenceName;
  defaultAnimAr_ = createSequenceArray(sequenceName);
  curAnimAr_ = defaultAnimAr_;
  updateSkin();
  setFrameSkip(FRAME_SKIP_4);
  unfreezeAnim();
}

void AnimatedSpriteComponent::switchToNewState(const Sequence& sequence, const StateFunc& stateFunc,
                                               int frame) {
  curAnimAr_ = sequence;
  stateFunc_ = stateFunc;
  curAnimFrame_ = frame;
}

void AnimatedSpriteComponent::playOnce(const Sequence& sequence, const stage::Callback<>& then,
                                       bool isPlayingInReverse) {
  const auto step = [this, then, isPlayingInReverse] {
    updateCurAnimFrame(false, isPlayingInReverse);
    if (isPlayingInReverse ? !isOnFirstFrame() : !isOnLastFrame()) return;
    freezeAnim();
    then();
  };
  switchToNewState(sequence, {this, step}, isPlayingInReverse ? static_cast<int>(sequence.size()) - 1 : 0);
}

void AnimatedSpriteComponent::hold(int steps, const stage::Callback<>& then) {
  const auto step = [this, then, left = steps]() mutable {
    if (--left > 0) return;
    freezeAnim();
    then();
  };
  setStateFunc({this, step});
}

void AnimatedSpriteComponent::playDefaultLoop() {
  switchToNewState(defaultAnimAr_, {this, &AnimatedSpriteComponent::defaultStateFunc});
}

AnimatedSpriteComponent::Sequence AnimatedSpriteComponent::createSequenceArray(
    std::string_view sequenceName) const {
  return spriteRipper() ? spriteRipper()->getAnimArBySequenceName(sequenceName) : Sequence();
}

void AnimatedSpriteComponent::overrideCurAnimFrame(int frame) {
  setCurAnimFrame(frame);
  updateSkin();
}

void AnimatedSpriteComponent::updateCurAnimFrame(bool isLooping, bool isPlayingInReverse) {
  curAnimFrame_ += isPlayingInReverse ? -1 : 1;
  const int last = std::max(0, getTotalFrames() - 1);
  if (curAnimFrame_ > last) curAnimFrame_ = isLooping ? 0 : last;
  if (curAnimFrame_ < 0) curAnimFrame_ = isLooping ? last : 0;
}

void AnimatedSpriteComponent::updateSkin(int physXOffset, int physYOffset) {
  if (hasReachedFirstFrame() || hasReachedLastFrame()) return;
  showFrame(curAnimAr_[curAnimFrame_], {double(physXOffset), double(physYOffset)});
  // Asked for now, the next one is drawn when its turn comes.
  const FrameObject& next = curAnimAr_[(curAnimFrame_ + 1) % getTotalFrames()];
  if (spriteRipper()) spriteRipper()->getFrameBitmapDataByIndex(next.frameIndex);
}

void AnimatedSpriteComponent::replaceBitmapData(stage::PixelBuffer* buffer) {
  if (bitmapSkin()) bitmapSkin()->setBuffer(buffer);
}

void AnimatedSpriteComponent::animateMe() {
  if (enabled()) {
    if (delayCounter_ == 0) {
      runStateFunc();
      updateSkin();
    }
    delayCounter_ = delayCounter_ < delayAmount_ ? delayCounter_ + 1 : 0;
    if (enabled()) moveLoop();
  }
  QMComponent::animateMe();
}

void AnimatedSpriteComponent::runStateFunc() {
  std::string fault = "no state function";
  try {
    if (stateFunc_) return stateFunc_();
  } catch (const std::exception& error) {
    fault = error.what();
  }
  QMLogger::error(QMError(fault), stage::Record{{"sequenceName", sequenceName_},
                                                {"extraInfo", "_stateFunc is null or errored out."}});
}

std::string AnimatedSpriteComponent::toString() const {
  const auto number = [](double value) { return stage::Value(value).toText(); };
  return "[" + className() + "] [name: " + name() +
         ", parent: " + (parent() ? parent()->className() : "null") + ", _sequenceName: " + sequenceName_ +
         ", x: " + number(x()) + ", y: " + number(y()) + "]";
}

void AnimatedSpriteComponent::clearComponentData() {
  stateFunc_ = nullptr;
  curAnimAr_.clear();
  defaultAnimAr_.clear();
  SpriteComponent::clearComponentData();
}

}  // namespace common
