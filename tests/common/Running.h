#pragma once

#include <iostream>
#include <sstream>

#include "common/tools/QMLogger.h"
#include "common/tools/Singletons.h"
#include "stage/time/DrivenTime.h"
#include "stage/values/Json.h"

namespace common {

// The parts of the running app that tools need, on a clock that only the test moves, and all singletons new.
// It keeps what is logged and every reported error.
class Running : public testing::Test, protected stage::DrivenTime {
 protected:
  Running() : shown_(std::clog.rdbuf(log_.rdbuf())) {
    Singletons::reset();
    clock.setWallTime(1'772'701'620'000);  // 2026-03-05 09:07:00
    QMLogger::setSendErrorReportCallback(
        {owner_.get(), [this](const QMError& error, const stage::Value& extra) {
           reports.push_back(error.message + " " + stage::json::write(extra));
         }});
  }
  ~Running() override {
    std::clog.rdbuf(shown_);
    owner_ = nullptr;
    stage::Graveyard::empty();
  }

  std::string takeLog() {
    std::string text = log_.str();
    log_.str("");
    return text;
  }
  // Turn by turn, each at the moment when something is due.
  void pass(double milliseconds) {
    for (const double end = clock.now() + milliseconds; clock.now() < end;)
      DrivenTime::pass(std::min(end, std::max(clock.now(), loop.nextDue())) - clock.now());
  }

  std::vector<std::string> reports;

 private:
  class Owner : public stage::Object {};

  std::ostringstream log_;
  std::streambuf* shown_;
  stage::Ref<Owner> owner_ = stage::make<Owner>();
};

}  // namespace common
