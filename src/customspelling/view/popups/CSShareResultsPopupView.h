#pragma once

#include "common/widgets/boxes/VBox.h"
#include "common/widgets/popups/PopupShell.h"
#include "customspelling/view/parts/CSInputScreen.h"
#include "customspelling/view/popups/CSEmailComponent.h"

namespace customspelling {

// Chooses the addresses to which the results of the list go, among those that the school keeps for the
// student. Who has no row here gets none.
class CSShareResultsPopupView : public CSInputScreen<common::PopupShell> {
 public:
  // Plain events
  static constexpr const char* SHOW_ALREADY_ADDED_POPUP = "CSShareResultsPopupView.ShowAlreadyAddedPopup";
  static constexpr const char* SHOW_INVALID_EMAIL_POPUP = "CSShareResultsPopupView.ShowInvalidEmailPopup";
  static constexpr const char* SHOW_NO_MORE_ROOM_POPUP = "CSShareResultsPopupView.showNoMoreRoomPopup";
  static constexpr const char* SHOW_NO_EMAILS_ADDED_POPUP = "CSShareResultsPopupView.ShowNoEmailsAddedPopup";
  static constexpr const char* SHOW_NO_EMAILS_SELECTED_POPUP =
      "CSShareResultsPopupView.ShowNoEmailsSelectedPopup";
  static constexpr const char* CLEAR_MEDIATOR = "CSShareResultsPopupView.ClearMediator";
  // CustomEvents with the address, and with all the chosen ones.
  static constexpr const char* ADD_EMAIL_ADDRESS = "CSShareResultsPopupView.AddEmailAddress";
  static constexpr const char* REMOVE_EMAIL_ADDRESS = "CSShareResultsPopupView.RemoveEmailAddress";
  static constexpr const char* SEND_EMAIL = "CSShareResultsPopupView.SendEmail";

  // The school's addresses are in CSModuleVO.
  void populatePreviousEmails();
  // One more is there; it doesn't count twice.
  void addEmail(const stage::Ref<CSEmailListObject>& address);

  void closePopup() override;

 protected:
  void buildStage() override;
  void createBacking(stage::LibraryClass* backingAssetClass) override;
  void onButtonClick(stage::Event& event) override;
  void submitInput() override;

 private:
  void createEmailComponent(const stage::Ref<CSEmailListObject>& address);
  void removeEmail(const stage::Event& event);
  void shareResults();
  bool isLoading() const { return loadingText_; }

  stage::Ref<common::QMComponent> loadingText_;
  stage::Ref<common::VBox> rows_;
  std::vector<stage::Ref<CSEmailComponent>> emails_;
  bool locked_ = false;
};

}  // namespace customspelling
