/*
 * Asks for the scores and descriptions of a folder's exercises and hands each score row to its
 * child by exercise id.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/QuartzFolderNode.h"

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/ExerciseNode.h"

namespace launcher {

void QuartzFolderNode::requestDetails(bool isNew) {
  if (isNew) loadScores();
  // Not tied to isNew: a leaf asks again after each reply, while the scores above are asked for
  // only with new children.
  if (isLeaf()) loadQuartzExerciseMetadata();
}

void QuartzFolderNode::populateScores(const stage::Value& reply) {
  if (!isLeaf()) return FolderNode::populateScores(reply);
  populateMatchingScores(reply, "exe_id");
}

DataMenuNode* QuartzFolderNode::findMatchingNode(int exeID) const {
  // Ids are compared as numbers; children that are no ExerciseNode are passed over.
  for (const auto& child : childNodes())
    if (const auto* exercise = dynamic_cast<ExerciseNode*>(child.get());
        exercise && stage::Value(exercise->exeID()).toInteger() == exeID)
      return child;
  return nullptr;
}

}  // namespace launcher
