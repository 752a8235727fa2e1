#pragma once

#include "common/frame/commands/QMController.h"

namespace launcher {

// Opens one of the maker's other apps and signs the student in there. A computer has none.
class App1LaunchExternalAppController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace launcher
