/*
 * Fills a spelling list with its games and gives each score row to the game with the same number.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/SpellingListFolderNode.h"

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/SpellingExerciseNode.h"

namespace launcher {

stage::Ref<DataMenuNode> SpellingListFolderNode::createExercise(const stage::Value& row) {
  return stage::make<SpellingExerciseNode>(row, this, root());
}

void SpellingListFolderNode::populateScores(const stage::Value& reply) {
  // Only a leaf has games as children, so other levels leave the reply to the base class.
  if (!isLeaf()) return FolderNode::populateScores(reply);
  populateMatchingScores(reply, "game_id");
}

DataMenuNode* SpellingListFolderNode::findMatchingNode(int gameId) const {
  // A score row with game_id 5 goes to the first child whose own row had game_id 5; without one
  // there is no match.
  for (const auto& child : childNodes())
    if (const auto* game = dynamic_cast<SpellingExerciseNode*>(child.get()); game && game->gameId() == gameId)
      return child;
  return nullptr;
}

}  // namespace launcher
