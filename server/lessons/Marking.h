#pragma once

#include <string>

// What a finished exercise is worth.
struct Mark {
  int percent;
  std::string trophy;
  int credits;
  int points;
};

// The pass rate is the percentage that earns gold.
Mark markExercise(int correct, int outOf, int passRate);
