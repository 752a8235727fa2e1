#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace spelling {

// A penguin that floats until it is pulled under.
class SFloatingPenguinComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* DRAGGED_UNDER = "FloatingPenguinDraggedUnder";
  static constexpr const char* FLOATING_PENGUIN_DEFAULT = "FloatingPenguin_Default";
  static constexpr const char* FLOATING_PENGUIN_SELECTED = "FloatingPenguin_Selected";

  void setupFloatingPenguinComponent(common::SpriteRipper* spriteRipper, const stage::Point& position);
  // It splashes and sinks, sends DRAGGED_UNDER and is gone.
  void selected();
};

}  // namespace spelling
