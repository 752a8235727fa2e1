#pragma once

#include "launcher/menu/tiles/QuartzExerciseNodeGraphic.h"

namespace launcher {

// An exercise of grammar or writing.
class GrammarExerciseNodeGraphic : public QuartzExerciseNodeGraphic {
 public:
  using QuartzExerciseNodeGraphic::QuartzExerciseNodeGraphic;
};

}  // namespace launcher
