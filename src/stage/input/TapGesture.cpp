#include "stage/input/TapGesture.h"

#include "stage/input/Gestures.h"

namespace stage {

namespace {

// Of an inch; a small finger slides while it presses.
constexpr double UNSTEADINESS = 0.2;

}  // namespace

Gesture::Verdict TapGesture::judge(const Stroke& stroke) const {
  if (stroke.length() >= UNSTEADINESS * Gestures::instance().dotsPerInch()) return Verdict::FAILED;
  return stroke.ended ? Verdict::RECOGNISED : Verdict::UNDECIDED;
}

}  // namespace stage
