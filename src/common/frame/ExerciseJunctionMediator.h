#pragma once

#include "common/frame/QMModuleJunctionMediator.h"

namespace common {

// The pipes' end of a module that plays an exercise. It also reports when the exercise begins and when it is
// left, for the statistics.
class ExerciseJunctionMediator : public QMModuleJunctionMediator {
 public:
  // The module's own notifications that become messages to the launcher.
  struct Requests {
    const char* hideToolbarMain;
    const char* loadExerciseResultsModule;
  };

  ExerciseJunctionMediator(std::string junctionMediatorName, const Names& names, const Requests& requests);

  void handlePipeMessage(const mvc::PipeMessage& message) override;

 protected:
  void exitModule() override;

 private:
  const char* startMessage_;
};

}  // namespace common
