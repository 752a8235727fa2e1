#pragma once

#include "common/frame/commands/QMController.h"

namespace common {

// A game wants to read or save what it keeps for the student.
class UserDataController : public QMController {
 public:
  void execute(const mvc::Notification& notification) override;
};

}  // namespace common
