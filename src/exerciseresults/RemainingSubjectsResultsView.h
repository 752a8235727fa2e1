#pragma once

#include "exerciseresults/ExerciseResultsShell.h"

namespace exerciseresults {

// The results of the subjects that have no screen of their own.
class RemainingSubjectsResultsView : public ExerciseResultsShell {
 public:
  void setup() override;

 protected:
  // None without a time.
  virtual void createTimeText();

 private:
  void createAccuracyText();
  void createResultTexts();
  void createRow(const char* icon, double y, const char* label, const std::string& value, double fontSize);
};

// The same for reading aloud, where no time is told.
class ReadingResultsView : public RemainingSubjectsResultsView {
 protected:
  void createTimeText() override {}
};

}  // namespace exerciseresults
