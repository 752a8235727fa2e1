#include "common/tools/URLTimeStamper.h"

#include <algorithm>

#include "common/tools/Singleton.h"
#include "stage/time/Clock.h"

namespace common {

namespace {

struct LastTime : Singleton<LastTime> {
  explicit LastTime(Token) {}

  std::int64_t time = 0;
};

}  // namespace

std::int64_t URLTimeStamper::nextTime() {
  std::int64_t& last = LastTime::getInstance().time;
  return last = std::max<std::int64_t>(stage::Clock::instance().wallTime(), last + 1);
}

}  // namespace common
