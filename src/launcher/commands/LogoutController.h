#pragma once

#include "common/frame/commands/QMController.h"

namespace launcher {

// Tells the server that the student leaves; then, or without the server, forgets all that belongs to the
// student and brings back the login screen.
class LogoutController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;

 private:
  void reset();
};

}  // namespace launcher
