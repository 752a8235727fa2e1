#pragma once

#include "minigames/shell/GestureComponent.h"

namespace minigames {

// A penguin in the background, which throws treasure into the air.
class BackgroundPenguinComponent : public GestureComponent {
 public:
  static constexpr const char* BACKGROUND_PENGUIN_COMPONENT_NAME = "backgroundPenguinComponentName";
  static constexpr const char* THROW_NEW_BACKGROUND_TREASURE = "throwNewBackgroundTreasure";

  // A moment later.
  void throwItem();

  // Its place among the penguins.
  int id = 0;
};

}  // namespace minigames
