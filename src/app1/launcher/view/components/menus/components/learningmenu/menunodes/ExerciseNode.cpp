/*
 * Builds an exercise node and its launch info from one menu row, and drops the launch data when
 * cleared.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/ExerciseNode.h"

namespace launcher {

ExerciseNode::ExerciseNode(const stage::Value& exerciseRow, DataMenuNode* parent, DataMenuNode* root)
    : DataMenuNode(exerciseRow.get("id").toText(), exerciseRow.get("name").text(), parent, root),
      exerciseLaunchInfo_(exerciseRow),
      exeID_(exerciseRow.get("exe_id").toText()) {}

// Since populate does nothing here, a later reply doesn't bring these values back.
void ExerciseNode::clearPopulatedData() {
  DataMenuNode::clearPopulatedData();
  exeID_.clear();
  exerciseLaunchInfo_.reset();
}

}  // namespace launcher
