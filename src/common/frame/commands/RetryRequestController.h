#pragma once

#include "common/frame/commands/QMController.h"
#include "common/records/RunningProxiesVO.h"

namespace common {

// Retry was pressed: everything that this core holds back for want of a connection goes on.
class RetryRequestController : public QMController {
 public:
  void execute(const mvc::Notification&) override {
    for (const auto& proxy : RunningProxiesVO::getInstance().proxiesOf(coreKey()))
      if (proxy->isHeld()) proxy->retry();
  }
};

}  // namespace common
