#pragma once

#include "common/frame/commands/QMController.h"

namespace common {

// The app goes to the background, or comes back: so do the proxies of this core and the connectivity monitor.
class DeactivateReactivateController : public QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace common
