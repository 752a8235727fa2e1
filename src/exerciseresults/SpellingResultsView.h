#pragma once

#include "exerciseresults/ExerciseResultsShell.h"

namespace exerciseresults {

// The results of a spelling exercise: three friends cheer on the treasure beach, beside a signpost with the
// figures.
class SpellingResultsView : public ExerciseResultsShell {
 public:
  void setup() override;

 private:
  void createCharacters();
  void createResultTexts();
};

}  // namespace exerciseresults
