#pragma once

#include "common/widgets/PopupSlot.h"
#include "customspelling/view/popups/CSEditListNamePopupView.h"
#include "customspelling/view/popups/CSShareResultsPopupView.h"

namespace customspelling {

// Opens the module's own two popups, one of each kind at a time, and takes them away when they have ended. It
// draws nothing; the module's mediator hears of all this by lobby events.
class CSPopupManager : public stage::Container {
 public:
  static constexpr const char* REGISTER_EDIT_LIST_POPUP_MEDIATOR =
      "CSPopupManager.RegisterEditListPopupMediator";
  static constexpr const char* REGISTER_SHARE_RESULTS_POPUP_MEDIATOR =
      "CSPopupManager.RegisterShareResultsPopupMediator";
  // A popup has gone.
  static constexpr const char* KEYBOARD_HIDE = "CSPopupManager.KeyboardHide";

  CSPopupManager(std::string lobbyName, const stage::Ref<stage::Container>& popupHolder)
      : lobbyName_(std::move(lobbyName)), popupHolder_(popupHolder) {}

  void createEditListNamePopup();
  void createShareResultsPopup();
  // None while closed.
  common::QMView* csEditListNamePopup() const { return editListNamePopup_.popup(); }
  common::QMView* csShareResultsPopupView() const { return shareResultsPopup_.popup(); }

 private:
  template <class Popup>
  void open(common::PopupSlot& slot, const char* registerEvent);
  void clear(common::PopupSlot& slot);
  void sendLobbyEvent(const char* name);

  std::string lobbyName_;
  stage::Ref<stage::Container> popupHolder_;
  common::PopupSlot editListNamePopup_;
  common::PopupSlot shareResultsPopup_;
};

}  // namespace customspelling
