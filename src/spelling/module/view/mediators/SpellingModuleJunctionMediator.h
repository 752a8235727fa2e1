#pragma once

#include "common/core/QMModuleJunctionMediator.h"

namespace spelling {

// The module's end of the pipes. It also reports when an exercise begins and when it is left, for the
// statistics.
class SpellingModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  SpellingModuleJunctionMediator();

  void handlePipeMessage(const mvc::PipeMessage& message) override;

 protected:
  void exitModule() override;
};

}  // namespace spelling
