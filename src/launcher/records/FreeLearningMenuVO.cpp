#include "launcher/records/FreeLearningMenuVO.h"

namespace launcher {

void FreeLearningMenuVO::buildRootNode(const std::string& nodeID, const std::string& title,
                                       const Handlers& handlers) {
  if (!rootNode_) curNode = rootNode_ = stage::make<RootMenuNode>(nodeID, title);
  rootNode_->addEventListener(DataMenuNode::REQUEST_NODE_MENU_DATA, handlers.menuData);
  rootNode_->addEventListener(FolderNode::REQUEST_NODE_SCORE_DATA, handlers.scores);
  rootNode_->addEventListener(FolderNode::REQUEST_QUARTZ_EXERCISE_METADATA, handlers.metadata);
}

void FreeLearningMenuVO::clearScores(const Handlers& handlers) {
  if (!rootNode_) return;
  rootNode_->removeEventListener(DataMenuNode::REQUEST_NODE_MENU_DATA, handlers.menuData);
  rootNode_->removeEventListener(FolderNode::REQUEST_NODE_SCORE_DATA, handlers.scores);
  rootNode_->removeEventListener(FolderNode::REQUEST_QUARTZ_EXERCISE_METADATA, handlers.metadata);
  rootNode_->clearPopulatedData();
}

void FreeLearningMenuVO::resetVO() {
  if (rootNode_) rootNode_->clearPopulatedData();
  rootNode_ = nullptr;
  curNode = nullptr;
  spellingPopupNode = nullptr;
  spellingPopupNodeIndex = 0;
  viewAll = false;
  menuSpellingListObjsAr_.clear();
}

common::MenuSpellingListObject* FreeLearningMenuVO::findSpellingListObj(int listId) const {
  for (const auto& list : menuSpellingListObjsAr_)
    if (list->listId == listId) return list;
  return nullptr;
}

}  // namespace launcher
