#pragma once

#include "common/tools/Singleton.h"
#include "customspelling/records/CSEmailObject.h"
#include "customspelling/records/CSListMenuObject.h"
#include "customspelling/records/CSListObject.h"

namespace customspelling {

// What is known of the student's own lists. It outlives the module, so that who comes back from a game finds
// the same list, until the student signs out.
class CSModuleVO : public common::Singleton<CSModuleVO> {
 public:
  explicit CSModuleVO(Token) {}

  // In the server's order.
  std::vector<CSListMenuObject> listMenuObjsVec;
  bool hasAtLeastOneSpellingList() const { return !listMenuObjsVec.empty(); }

  // The list on show: one of the school's, or a new one that is being made.
  stage::Ref<CSListObject> currentListObj;
  // A new list is on its way to the school.
  bool isCreatingList = false;
  // The list that the menu shows first; empty for none.
  std::string previousListId;
  void forgetLists();
  // Whether the list on show would be lost with the screen.
  bool hasUnsavedWords() const;

  // None until they were loaded once.
  stage::Ref<CSEmailObject> previousEmailsObj;
  // Who has no list and closed the tutorial is only offered it from then on.
  bool alreadyShownTutorial = false;

  void resetVO();
};

}  // namespace customspelling
