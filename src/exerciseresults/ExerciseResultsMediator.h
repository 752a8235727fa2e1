#pragma once

#include "common/frame/QMMediator.h"
#include "exerciseresults/ExerciseResultsShell.h"

namespace exerciseresults {

// Builds the results screen, has the trophy's voice loaded for it and follows its buttons.
class ExerciseResultsMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "ExerciseResultsMediator";

  explicit ExerciseResultsMediator(common::QMView* view);

  void onRegister() override;

 private:
  void requestTrophyFeedbackVocals();
};

}  // namespace exerciseresults
