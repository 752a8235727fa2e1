#pragma once

#include <functional>

#include "stage/time/Service.h"

namespace stage {

// Runs the app in turns, each in one fixed order: input, due timers, results of the other threads, tweens,
// the frame step when one is due, and then drawing. What the steps do is set by the Runtime. Frame steps come
// 60 times a second by the clock; up to three late ones are made up, each in a turn of its own without
// drawing, what is later than that is dropped.
class Loop : public Service<Loop> {
 public:
  static constexpr double STEP = 1000.0 / 60;

  struct Steps {
    std::function<void()> input;
    std::function<void()> frame;
    std::function<void()> draw;
    // Sleeps for at most so many ms, less when input or a result arrives.
    std::function<void(double)> sleep;
  };

  explicit Loop(Steps steps) : steps_(std::move(steps)) {}

  // One turn at the present time.
  void turn();
  // Turns until quit(), sleeping in between.
  void run();
  void quit() { running_ = false; }
  // When the next frame step or timer is due.
  double nextDue() const;

 private:
  Steps steps_;
  bool running_ = false;
  double nextFrame_ = 0;
};

}  // namespace stage
