#pragma once

#include <chrono>
#include <condition_variable>
#include <functional>
#include <mutex>

#include "stage/events/Object.h"
#include "stage/time/Background.h"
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
  Background background;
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

  // Runs turns, with the clock standing still, as the results of other threads come in and calls for the next
  // turn are left. False when the condition does not hold after a minute.
  bool await(const std::function<bool()>& condition) {
    std::mutex mutex;
    std::condition_variable changed;
    bool came = false;
    inbox.setWaker([&] {
      std::lock_guard lock(mutex);
      came = true;
      changed.notify_one();
    });
    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(60);
    loop.turn();
    while (!condition() && std::chrono::steady_clock::now() < end) {
      std::unique_lock lock(mutex);
      changed.wait_until(lock, end,
                         [&] { return std::exchange(came, false) || timers.nextDue() <= clock.now(); });
      lock.unlock();
      loop.turn();
    }
    inbox.setWaker(nullptr);
    return condition();
  }
};

}  // namespace stage
