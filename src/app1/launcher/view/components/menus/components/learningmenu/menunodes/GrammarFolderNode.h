/*
 * Builds the menu tree below grammar and writing. A folder row becomes another folder of this same
 * class, so every exercise row further down also becomes a GrammarExerciseNode.
 */
#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/GrammarExerciseNode.h"
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/QuartzFolderNode.h"

namespace launcher {

// A folder of grammar or writing.
class GrammarFolderNode : public QuartzFolderNode {
 public:
  using QuartzFolderNode::QuartzFolderNode;

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override {
    return make<GrammarFolderNode>(row);
  }
  stage::Ref<DataMenuNode> createExercise(const stage::Value& row) override {
    return stage::make<GrammarExerciseNode>(row, this, root());
  }
};

}  // namespace launcher
