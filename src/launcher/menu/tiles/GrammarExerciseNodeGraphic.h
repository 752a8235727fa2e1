#pragma once

#include "launcher/menu/tiles/QuartzExerciseNodeGraphic.h"

namespace launcher {

// An exercise of grammar or writing. All of one subject show its picture.
class GrammarExerciseNodeGraphic : public QuartzExerciseNodeGraphic {
 public:
  using QuartzExerciseNodeGraphic::QuartzExerciseNodeGraphic;
};

}  // namespace launcher
