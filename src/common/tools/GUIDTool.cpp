#include "common/tools/GUIDTool.h"

#include <malloc.h>

#include <cstdint>
#include <random>

#include "stage/time/Clock.h"

namespace common {

std::string GUIDTool::create() {
  const stage::Clock& clock = stage::Clock::instance();
  const auto time = static_cast<std::uint32_t>(clock.wallTime());
  const auto memory = static_cast<std::uint32_t>(mallinfo2().uordblks);
  const auto running = static_cast<std::uint32_t>(static_cast<std::int64_t>(clock.now()));
  // Not the app's own chance, which is the same in every run of a seed.
  std::random_device chance;
  const std::uint64_t halves[] = {std::uint64_t{memory ^ time} << 32 | (running ^ time),
                                  std::uint64_t{chance()} << 32 | chance()};
  std::string text;
  for (int digit = 0; digit < 32; ++digit) {
    if (digit == 8 || digit == 12 || digit == 16 || digit == 20) text += '-';
    text += "0123456789ABCDEF"[halves[digit / 16] >> (60 - digit % 16 * 4) & 15];
  }
  return text;
}

}  // namespace common
