#pragma once

#include "common/tools/Singleton.h"

namespace common {

// Two values that layout and exercises read everywhere.
class QMStaticVars : Singleton<QMStaticVars> {
 public:
  static constexpr double SCALE_AMOUNT_DEFAULT = 1;

  explicit QMStaticVars(Token) {}

  // By how much everything is drawn larger than it was designed; 1 until it is set.
  static double scaleAmount();
  // Setting it a second time gives a warning, and holds.
  static void setScaleAmount(double scaleAmount);

  // Whether exercises open their instructions by themselves.
  static bool autoShowExerciseInstructions() { return getInstance().autoShowExerciseInstructions_; }
  static void setAutoShowExerciseInstructions(bool show) {
    getInstance().autoShowExerciseInstructions_ = show;
  }

 private:
  friend class Singleton<QMStaticVars>;

  double scaleAmount_ = 0;
  bool autoShowExerciseInstructions_ = true;
};

}  // namespace common
