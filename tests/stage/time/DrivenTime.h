#pragma once

#include "stage/events/Object.h"
#include "stage/time/Clock.h"
#include "stage/time/Inbox.h"
#include "stage/time/Loop.h"
#include "stage/time/Random.h"
#include "stage/time/Timers.h"
#include "stage/time/Tweens.h"

namespace stage {

// The engines of time on a clock that the test drives, without stage, window, sound and network.
struct DrivenTime {
  Clock clock{true};
  Random random{1};
  Inbox inbox;
  Timers timers;
  Tweens tweens;
  int frames = 0;
  int drawings = 0;
  Loop loop{{[] {}, [this] { ++frames; }, [this] { ++drawings; }, [](double) {}}};

  ~DrivenTime() { Graveyard::empty(); }

  void pass(double milliseconds) {
    clock.advance(milliseconds);
    loop.turn();
  }
};

}  // namespace stage
