#pragma once

#include "minigames/shell/GestureComponent.h"

namespace minigames {

// The basket on the crab's head.
class BasketComponent : public GestureComponent {
 public:
  static constexpr const char* BASKET_COMPONENT_NAME = "basketComponentName";

  // Shows a catch.
  void basketHit() { gesture(); }
};

}  // namespace minigames
