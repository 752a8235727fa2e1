#include "bench/Figures.h"
#include "mvc/Facade.h"
#include "stage/Runtime.h"

namespace {

constexpr int MEDIATORS = 50;
constexpr int NOTIFICATIONS = 10'000;
constexpr int RUNS = 30;

class Hearer : public mvc::Mediator {
 public:
  using Mediator::Mediator;

  std::vector<std::string> listNotificationInterests() const override { return {"tick", "tock"}; }
  void handleNotification(const mvc::Notification&) override { ++heard; }

  long heard = 0;
};

}  // namespace

void measureNotifications() {
  stage::Runtime runtime(stage::StartOptions::driven());
  const auto core = mvc::Facade::getInstance<mvc::Facade>("core");
  const auto first = stage::make<Hearer>("0");
  core->registerMediator(first);
  for (int number = 1; number < MEDIATORS; ++number)
    core->registerMediator(stage::make<Hearer>(std::to_string(number)));

  std::vector<double> times;
  for (int run = 0; run < RUNS; ++run)
    times.push_back(figures::milliseconds([&] {
      for (int i = 0; i < NOTIFICATIONS; ++i) core->sendNotification("tick");
    }));
  if (first->heard != 1L * RUNS * NOTIFICATIONS) throw std::runtime_error("notifications got lost");
  mvc::Facade::removeCore("core");
  figures::print("a notification to 50 mediators", figures::fastest(times) * 1000 / NOTIFICATIONS, "µs");
}
