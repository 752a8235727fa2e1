/*
 * Turns the end of an exercise into a report; the command holds no state and leaves the sending to
 * the proxy.
 */
#pragma once

#include "common/frame/commands/QMController.h"
#include "mvc/Facade.h"
#include "spelling/proxies/SpellingReportSenderProxy.h"

namespace spelling {

// The exercise is over.
class SpellingReportController : public common::QMController {
 public:
  void execute(const mvc::Notification&) override {
    facade()->obtainProxy<SpellingReportSenderProxy>()->sendReport();
  }
};

}  // namespace spelling
