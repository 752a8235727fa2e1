#include "server/speech/Turn.h"

#include <algorithm>
#include <semaphore>
#include <thread>

namespace {

std::counting_semaphore<>& places() {
  static std::counting_semaphore<> places(std::max(1u, std::thread::hardware_concurrency() / 2));
  return places;
}

}  // namespace

Turn::Turn() { places().acquire(); }

Turn::~Turn() { places().release(); }
