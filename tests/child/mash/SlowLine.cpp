#include "child/mash/SlowLine.h"

#include "stage/time/Clock.h"

namespace mash {

namespace {

constexpr double LONGEST_DELAY = 5000;

}  // namespace

SlowLine::SlowLine(std::uint64_t seed) : random_(seed) {
  stage::Network::instance().delayReplies([this](const stage::Request& request) { return delay(request); });
}

bool SlowLine::isBusy() const { return stage::Clock::instance().now() <= end_; }

double SlowLine::delay(const stage::Request& request) {
  if (request.isDownload || request.url.find("/assets/") != std::string::npos) return 0;
  const double delay = std::uniform_real_distribution<double>(0, LONGEST_DELAY)(random_);
  end_ = std::max(end_, stage::Clock::instance().now() + delay);
  ++requests_;
  return delay;
}

}  // namespace mash
