#pragma once

#include <vector>

#include "stage/display/Container.h"
#include "stage/input/GestureEvent.h"
#include "stage/input/Stroke.h"

namespace stage {

// Recognises one kind of movement on an object and all below it, made with the mouse or one finger. It sends
// GestureEvents. Attach, detach or drop it at any time, also in its own callback: it is silent from then on.
//
// A stroke belongs to the first gesture that recognises it, the others have failed: swipes come before pans,
// pans before taps, inner objects before outer ones. A gesture that nobody listens to claims nothing; it only
// holds back those that wait for it.
class Gesture : public EventDispatcher {
 public:
  enum Directions { LEFT = 1, RIGHT = 2, HORIZONTAL = 3, UP = 4, DOWN = 8, VERTICAL = 12, ANY = 15 };

  void attachTo(Container* object);
  void detach();
  Container* object() const { return object_.get(); }

  // Recognises nothing before the other one has failed on the same stroke.
  void waitFor(Gesture* other) { awaited_.push_back(other); }

 protected:
  enum class Verdict { UNDECIDED, RECOGNISED, FAILED };
  enum class Rank { SWIPE, PAN, TAP };

  Gesture(Rank rank, Container* object);

  // Asked at each step and at the end, until it has decided.
  virtual Verdict judge(const Stroke& stroke) const = 0;
  virtual Point reported(const Stroke&) const { return {}; }
  // Whether it goes on reporting until the release.
  virtual bool goesOn() const { return false; }

  // The part of an offset that lies in these directions.
  static Point along(Point offset, Directions directions);

 private:
  friend class Gestures;

  bool heard() const;

  Rank rank_;
  Weak<Container> object_;
  std::vector<Weak<Gesture>> awaited_;
  bool listed_ = false;
};

}  // namespace stage
