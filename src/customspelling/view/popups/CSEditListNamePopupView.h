#pragma once

#include "common/widgets/popups/PopupShell.h"
#include "customspelling/records/CSListObject.h"
#include "customspelling/view/parts/CSInputScreen.h"

namespace customspelling {

// Asks for the name of a list. It waits, dead, until the name that was given has been taken in or refused, or
// the student waits no longer.
class CSEditListNamePopupView : public CSInputScreen<common::PopupShell> {
 public:
  // Plain events
  static constexpr const char* SAVE_LIST_NAME = "CSEditListNamePopupView.SaveListName";
  static constexpr const char* CLEAR_MEDIATOR = "CSEditListNamePopupView.ClearMediator";

  const std::string& enteredListName() const { return enteredListName_; }
  bool isWaiting() const { return locked_; }
  // The name stands there as it was typed.
  void unlock();

  void closePopup() override;

 protected:
  void buildStage() override;
  void createBacking(stage::LibraryClass* backingAssetClass) override;
  void onButtonClick(stage::Event& event) override;
  void submitInput() override;

 private:
  std::string enteredListName_;
  bool locked_ = false;
};

}  // namespace customspelling
