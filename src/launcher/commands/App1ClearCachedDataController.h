#pragma once

#include "common/frame/commands/QMController.h"

namespace launcher {

// Forgets the last exercise and its results and, unless the body is false, where the student was in the
// modules' menus.
class App1ClearCachedDataController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace launcher
