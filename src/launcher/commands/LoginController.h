#pragma once

#include "common/frame/commands/QMController.h"

namespace launcher {

// The three calls to the server that lead to a signed-in student.
class LoginController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace launcher
