#pragma once

#include "exerciseresults/ExerciseResultsShell.h"

namespace exerciseresults {

// The results of an exercise of questions: reading, grammar or writing.
class ComprehensionResultsView : public ExerciseResultsShell {
 public:
  void setup() override;

 private:
  void createResultTexts();
  void createWaysOn();
};

}  // namespace exerciseresults
