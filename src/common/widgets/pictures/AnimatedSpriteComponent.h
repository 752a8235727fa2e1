#pragma once

#include "common/widgets/pictures/SpriteComponent.h"

namespace common {

// Plays sequences of a ripper's frames, one state operation at a time. Subclasses make their own states:
//   switchToNewState(createSequenceArray("Penguin.jump"), {this, &Penguin::jumpStateFunc});
// where the operation moves on by updateCurAnimFrame() and asks isOnLastFrame() whether the state is over.
class AnimatedSpriteComponent : public SpriteComponent {
 public:
  // Display frames that pass between two pictures.
  static constexpr int FRAME_SKIP_1 = 1;
  static constexpr int FRAME_SKIP_2 = 2;
  static constexpr int FRAME_SKIP_4 = 4;
  static constexpr int FRAME_SKIP_6 = 6;
  static constexpr int FRAME_SKIP_8 = 8;

  using Sequence = SpriteRipper::Sequence;
  using StateFunc = stage::Callback<>;

  AnimatedSpriteComponent() { isAnimated = true; }

  // The sequence must be in the ripper; its first picture is shown at once, and its name becomes the
  // object's.
  void setupAnimatedSpriteComponent(SpriteRipper* spriteRipper, std::string_view sequenceName,
                                    const std::optional<stage::Point>& point = {});
  void setupDefaultLoop(std::string_view sequenceName);

  // Nothing is drawn before the next step of the animation, which has moved on by then.
  void switchToNewState(const Sequence& sequence, const StateFunc& stateFunc, int frame = 0);
  void setStateFunc(const StateFunc& stateFunc) { stateFunc_ = stateFunc; }
  // Plays the sequence to its end, where the picture stays; the step that comes there calls `then`, which may
  // choose what follows.
  void playOnce(const Sequence& sequence, const stage::Callback<>& then = {},
                bool isPlayingInReverse = false);
  // The picture stays for so many steps; the last of them calls `then`.
  void hold(int steps, const stage::Callback<>& then);
  // The loop of the set-up, from its start.
  void playDefaultLoop();
  Sequence createSequenceArray(std::string_view sequenceName) const;
  void setFrameSkip(int skip = FRAME_SKIP_1) { delayAmount_ = skip; }
  // The picture stays; the component goes on.
  void freezeAnim() { stateFunc_ = {this, &AnimatedSpriteComponent::defaultFrozenStateFunc}; }
  void unfreezeAnim() { stateFunc_ = {this, &AnimatedSpriteComponent::defaultStateFunc}; }

  // Positions count from 0. The first of these draws nothing, the second at once.
  void setCurAnimFrame(int frame) { curAnimFrame_ = frame; }
  void overrideCurAnimFrame(int frame);
  void setCurAnimFrameToFirstFrame() { curAnimFrame_ = 0; }
  void setCurAnimFrameToLastFrame() { curAnimFrame_ = getTotalFrames() - 1; }
  int getCurAnimFrame() const { return curAnimFrame_; }
  int getTotalFrames() const { return static_cast<int>(curAnimAr_.size()); }
  bool isOnFirstFrame() const { return curAnimFrame_ == 0; }
  bool isOnLastFrame() const { return curAnimFrame_ == getTotalFrames() - 1; }
  bool hasReachedFirstFrame() const { return curAnimFrame_ < 0; }
  bool hasReachedLastFrame() const { return curAnimFrame_ >= getTotalFrames(); }
  void incrementCurAnimFrame() { ++curAnimFrame_; }
  void decrementCurAnimFrame() { --curAnimFrame_; }

  // Moves on by one picture; at the end back to the start, or, without looping, it stays there.
  void updateCurAnimFrame(bool isLooping = true, bool isPlayingInReverse = false);
  // A position outside the sequence draws nothing.
  virtual void updateSkin(int physXOffset = 0, int physYOffset = 0);
  // Any picture, until the next one is drawn.
  void replaceBitmapData(stage::PixelBuffer* buffer);

  void animateMe() override;
  // Runs in every frame while enabled.
  virtual void moveLoop() {}

  std::string toString() const override;
  void clearComponentData() override;

 protected:
  virtual void defaultStateFunc() { updateCurAnimFrame(); }
  void defaultFrozenStateFunc() {}
  const Sequence& defaultAnimAr() const { return defaultAnimAr_; }

 private:
  void runStateFunc();

  StateFunc stateFunc_;
  Sequence curAnimAr_;
  Sequence defaultAnimAr_;
  std::string sequenceName_;
  int delayAmount_ = FRAME_SKIP_1;
  int delayCounter_ = 0;
  int curAnimFrame_ = 0;
};

}  // namespace common
