#include "stage/input/TapGesture.h"

#include "stage/input/Gestures.h"

namespace stage {

Gesture::Verdict TapGesture::judge(const Stroke& stroke) const {
  if (stroke.length() >= Gestures::instance().slack()) return Verdict::FAILED;
  return stroke.ended ? Verdict::RECOGNISED : Verdict::UNDECIDED;
}

}  // namespace stage
