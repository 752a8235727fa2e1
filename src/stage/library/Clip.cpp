/*
 * Swaps the picture's drawing when the clamped frame changes; frame_ starts at 0, so the
 * constructor's step to frame 1 counts as a change.
 */
#include "stage/library/Clip.h"

#include "stage/library/ClipFrame.h"

namespace stage {

Clip::Clip(ClipDocument* document) : document_(document) {
  addChild(picture_);
  goToFrame(1);
}

void Clip::goToFrame(int frame) {
  frame = std::clamp(frame, 1, frameCount());
  if (frame == frame_) return;
  frame_ = frame;
  picture_->setDrawing(make<ClipFrame>(document_, frame));
}

}  // namespace stage
