/*
 * Keeps a comprehension subtree uniform by overriding what a folder creates: its subfolders are of
 * this class again, and its exercises carry picture and genre.
 */
#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/CompreExerciseNode.h"
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/QuartzFolderNode.h"

namespace launcher {

// A folder of comprehension.
class CompreFolderNode : public QuartzFolderNode {
 public:
  using QuartzFolderNode::QuartzFolderNode;

 protected:
  // Unlike FolderNode, it doesn't look for spelling lists among the rows.
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override {
    return make<CompreFolderNode>(row);
  }
  stage::Ref<DataMenuNode> createExercise(const stage::Value& row) override {
    return stage::make<CompreExerciseNode>(row, this, root());
  }
};

}  // namespace launcher
