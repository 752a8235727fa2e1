#pragma once

#include "common/frame/commands/QMController.h"

namespace customspelling {

// Has the proxy of a request's notification send it.
class CSDataController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override;

  // For a screen that goes: nobody waits for the answers to its questions any more.
  static void endQuestions(mvc::Facade& core);
};

}  // namespace customspelling
