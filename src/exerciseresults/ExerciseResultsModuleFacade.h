#pragma once

#include "common/frame/QMModuleFacade.h"

namespace exerciseresults {

// The core of the exercise results. Its notifications have no body, but for the first.
class ExerciseResultsModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "ExerciseResultsModuleFacade.ExerciseResultsModule";

  static constexpr const char* STARTUP = "ExerciseResultsModuleFacade.startup";  // the ExerciseResultsModule
  static constexpr const char* STARTUP_DATA_RECEIVED = "ExerciseResultsModuleFacade.startupDataReceived";
  static constexpr const char* REPEAT_EXERCISE = "ExerciseResultsModuleFacade.repeatExercise";
  static constexpr const char* LOAD_PRIZE_WHEEL_MODULE = "ExerciseResultsModuleFacade.loadPrizeWheelModule";

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace exerciseresults
