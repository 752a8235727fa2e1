#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/FolderNode.h"

namespace launcher {

// Base of the folders whose exercises stand on the question server. What that server says of them is asked
// for anew at every visit.
class QuartzFolderNode : public FolderNode {
 public:
  using FolderNode::FolderNode;

  void populateScores(const stage::Value& reply) override;

 protected:
  bool mayBeEmpty() const override { return true; }
  void requestDetails(bool isNew) override;
  DataMenuNode* findMatchingNode(int exeID) const override;
};

}  // namespace launcher
