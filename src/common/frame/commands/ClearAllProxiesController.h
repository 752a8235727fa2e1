#pragma once

#include "common/frame/commands/QMController.h"
#include "common/records/RunningProxiesVO.h"

namespace common {

// Ends all work for the student who signs out, also in the cores of modules that were left earlier.
class ClearAllProxiesController : public QMController {
 public:
  void execute(const mvc::Notification&) override {
    for (const auto& proxy : RunningProxiesVO::getInstance().proxies()) proxy->dispose();
  }
};

}  // namespace common
