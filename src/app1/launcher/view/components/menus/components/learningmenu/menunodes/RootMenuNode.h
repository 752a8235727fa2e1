#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/FolderNode.h"

namespace launcher {

// The student's menu: the year levels.
class RootMenuNode : public FolderNode {
 public:
  RootMenuNode(std::string nodeID, std::string title) : FolderNode(std::move(nodeID), std::move(title)) {}

  // The ids of the only year levels that the student may open; none: all. Those that are there already stay.
  void restrictNodes(std::vector<std::string> whiteList) { whiteList_ = std::move(whiteList); }
  bool isRestricted() const { return !whiteList_.empty(); }

 protected:
  stage::Ref<DataMenuNode> createFolder(const stage::Value& row) override;
  bool takes(const stage::Value& row) const override;
  void requestDetails(bool) override {}

 private:
  std::vector<std::string> whiteList_;
};

}  // namespace launcher
