#pragma once

#include "common/frame/QMModuleJunctionMediator.h"

namespace exerciseresults {

// The module's end of the pipes. When the launcher starts the module, it tells the server that the exercise
// was played to its end.
class ExerciseResultsModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  static constexpr const char* NAME = "ExerciseResultsModuleJunctionMediator";

  ExerciseResultsModuleJunctionMediator();

  void handlePipeMessage(const mvc::PipeMessage& message) override;

 private:
  void sendExerciseAnalyticsEvent();
};

}  // namespace exerciseresults
