#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/FolderNode.h"

namespace launcher {

// A year level: its subjects.
class SubjectMenuNode : public FolderNode {
 public:
  using FolderNode::FolderNode;

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override;
};

}  // namespace launcher
