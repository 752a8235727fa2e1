#pragma once

#include "common/frame/commands/QMController.h"

namespace common {

// An error was reported: {error, extraParams}.
class ErrorReportSenderController : public QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace common
