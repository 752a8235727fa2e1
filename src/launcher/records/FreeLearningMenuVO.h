#pragma once

#include "common/tools/Singleton.h"
#include "common/tools/objects/MenuSpellingListObject.h"
#include "launcher/menu/nodes/Folders.h"

namespace launcher {

// The learning menu of the signed-in student, and the place where the student stands in it. It outlives the
// menu's screen, so that the student comes back to the same place.
class FreeLearningMenuVO : public common::Singleton<FreeLearningMenuVO> {
 public:
  // Who answers the requests of the menu's nodes
  struct Handlers {
    stage::EventDispatcher::Listener menuData;
    stage::EventDispatcher::Listener scores;
    stage::EventDispatcher::Listener metadata;
  };

  explicit FreeLearningMenuVO(Token) {}

  // Makes the root when there is none, and lets the handlers hear it.
  void buildRootNode(const std::string& nodeID, const std::string& title, const Handlers& handlers);
  // Ends that, and forgets all that the server has said. The place stays.
  void clearScores(const Handlers& handlers);
  void resetVO();

  // None before the menu was first opened.
  const stage::Ref<RootMenuNode>& rootNode() const { return rootNode_; }

  stage::Ref<NoDataMenuNode> curNode;
  // The list whose games are offered in a popup, and the group of games that is shown; none without the
  // popup.
  stage::Ref<SpellingListFolderNode> spellingPopupNode;
  int spellingPopupNodeIndex = 0;
  // Whether the folder of spelling lists is shown as a grid of all.
  bool viewAll = false;

  // Fetched before; else none.
  common::MenuSpellingListObject* findSpellingListObj(int listId) const;
  void addSpellingListObj(const stage::Ref<common::MenuSpellingListObject>& list) {
    menuSpellingListObjsAr_.push_back(list);
  }

 private:
  stage::Ref<RootMenuNode> rootNode_;
  std::vector<stage::Ref<common::MenuSpellingListObject>> menuSpellingListObjsAr_;
};

}  // namespace launcher
