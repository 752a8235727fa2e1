#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/ExerciseNode.h"

namespace launcher {

// A spelling list played as one of the games.
class SpellingExerciseNode : public ExerciseNode {
 public:
  SpellingExerciseNode(const stage::Value& exerciseRow, DataMenuNode* parent, DataMenuNode* root)
      : ExerciseNode(exerciseRow, parent, root), gameId_(exerciseRow.get("game_id").toInteger()) {}

  // As in common::SpellingGameConsts
  int gameId() const { return gameId_; }

 private:
  int gameId_;
};

}  // namespace launcher
