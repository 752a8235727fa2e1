#include "customspelling/records/CSModuleVO.h"

namespace customspelling {

void CSModuleVO::forgetLists() {
  currentListObj = nullptr;
  previousListId.clear();
}

bool CSModuleVO::hasUnsavedWords() const {
  return currentListObj && currentListObj->isNewList() && !currentListObj->words().empty() &&
         currentListObj->saving != CSListObject::Saving::DONE;
}

void CSModuleVO::resetVO() {
  listMenuObjsVec.clear();
  forgetLists();
  isCreatingList = false;
  previousEmailsObj = nullptr;
  alreadyShownTutorial = false;
}

}  // namespace customspelling
