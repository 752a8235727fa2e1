#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/QuartzExerciseNode.h"

namespace launcher {

// An exercise of grammar or writing.
class GrammarExerciseNode : public QuartzExerciseNode {
 public:
  using QuartzExerciseNode::QuartzExerciseNode;
};

}  // namespace launcher
