/*
 * Chooses by the subject's name which class of folder stands below a year level. The choice
 * reaches further down, because the grammar and spelling folders create their own kind of folders
 * and exercises.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/SubjectMenuNode.h"

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/CompreFolderNode.h"
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/GrammarFolderNode.h"
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/SpellingFolderNode.h"
#include "common/consts/SubjectConsts.h"

namespace launcher {

using common::SubjectConsts;

stage::Ref<DataMenuNode> SubjectMenuNode::createFolder(const stage::Value& row) {
  const std::string& subject = row.get("name").text();
  if (subject == SubjectConsts::COMPRE) return make<CompreFolderNode>(row);
  if (subject == SubjectConsts::SPELLING) return make<SpellingFolderNode>(row);
  if (subject == SubjectConsts::GRAMMAR || subject == SubjectConsts::WRITING)
    return make<GrammarFolderNode>(row);
  // The names must match exactly. A subject that matches none still appears, as a plain folder
  // with the default children.
  return make<FolderNode>(row);
}

}  // namespace launcher
