#pragma once

#include "common/frame/QMModule.h"

namespace exerciseresults {

// Shows how an exercise went: the trophy, the results and what they earned, all from SharedExerciseResultsVO.
// From there the student goes back to the menu, plays again or spins the prize wheel.
class ExerciseResultsModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "ExerciseResultsModule";

  ExerciseResultsModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;

 protected:
  void setupFacade() override;
  void readStartData(const stage::Value& pageParameters) override;

 private:
  void createExerciseResultsView();
};

}  // namespace exerciseresults
