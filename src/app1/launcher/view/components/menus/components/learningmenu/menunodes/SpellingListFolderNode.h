#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/FolderNode.h"

namespace launcher {

// A spelling list with its groups of games or, as a leaf, one of these groups.
class SpellingListFolderNode : public FolderNode {
 public:
  SpellingListFolderNode(std::string nodeID, std::string title, DataMenuNode* parent, DataMenuNode* root,
                         bool leaf, int spellingListId)
      : FolderNode(std::move(nodeID), std::move(title), parent, root, leaf),
        spellingListId_(spellingListId) {}

  int spellingListId() const { return spellingListId_; }

  void populateScores(const stage::Value& reply) override;

 protected:
  stage::Ref<DataMenuNode> createExercise(const stage::Value& row) override;
  DataMenuNode* findMatchingNode(int gameId) const override;

 private:
  int spellingListId_;
};

}  // namespace launcher
