#pragma once

#include "launcher/menu/tiles/ExerciseTile.h"

namespace launcher {

// A spelling game with its picture and what one does in it. A game that the app doesn't know has only its
// title and trophy.
class SpellingExerciseNodeGraphic : public ExerciseTile {
 public:
  SpellingExerciseNodeGraphic(common::SpriteRipper* spriteRipper, DataMenuNode& game);
};

}  // namespace launcher
