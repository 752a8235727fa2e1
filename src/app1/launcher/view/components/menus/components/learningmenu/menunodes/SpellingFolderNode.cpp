/*
 * Builds the tree below spelling: rows become spelling lists, further groups of lists, or games.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/SpellingFolderNode.h"

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/SpellingExerciseNode.h"

namespace launcher {

stage::Ref<DataMenuNode> SpellingFolderNode::createFolder(const stage::Value& row) {
  const stage::Ref<DataMenuNode> list = createSpellingList(row);
  // createSpellingList() gives none for a row that is no spelling list; such a row becomes a
  // group.
  return list ? list : make<SpellingFolderNode>(row);
}

stage::Ref<DataMenuNode> SpellingFolderNode::createExercise(const stage::Value& row) {
  return stage::make<SpellingExerciseNode>(row, this, root());
}

}  // namespace launcher
