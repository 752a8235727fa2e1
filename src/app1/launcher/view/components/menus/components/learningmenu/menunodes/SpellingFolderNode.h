#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/FolderNode.h"

namespace launcher {

// Spelling, or a group of spelling lists.
class SpellingFolderNode : public FolderNode {
 public:
  using FolderNode::FolderNode;

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override;
  stage::Ref<DataMenuNode> createExercise(const stage::Value& row) override;
};

}  // namespace launcher
