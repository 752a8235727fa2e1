#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// A clip whose frames show a bar from empty to full.
class ProgressBarComponent : public AnimatedSpriteComponent {
 public:
  // A part from 0 to 1; the picture follows with the next step of the animation.
  void updateProgressBar(double percent);

 protected:
  void defaultStateFunc() override {}
};

}  // namespace common
