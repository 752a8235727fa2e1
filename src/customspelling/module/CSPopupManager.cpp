#include "customspelling/module/CSPopupManager.h"

#include "common/tools/events/CustomEvent.h"
#include "common/tools/events/PopupEvent.h"

namespace customspelling {

void CSPopupManager::createEditListNamePopup() {
  open<CSEditListNamePopupView>(editListNamePopup_, REGISTER_EDIT_LIST_POPUP_MEDIATOR);
}

void CSPopupManager::createShareResultsPopup() {
  open<CSShareResultsPopupView>(shareResultsPopup_, REGISTER_SHARE_RESULTS_POPUP_MEDIATOR);
}

template <class Popup>
void CSPopupManager::open(common::PopupSlot& slot, const char* registerEvent) {
  if (slot.popup()) return;
  slot.open(stage::make<Popup>(), popupHolder_)
      ->addEventListener(common::PopupEvent::REMOVE_ME, {this, [this, &slot] { clear(slot); }});
  sendLobbyEvent(registerEvent);
}

void CSPopupManager::clear(common::PopupSlot& slot) {
  // It says so each time that it is cleared.
  if (!slot.popup()) return;
  slot.clear();
  sendLobbyEvent(KEYBOARD_HIDE);
}

void CSPopupManager::sendLobbyEvent(const char* name) {
  dispatchEvent(common::CustomEvent(name, lobbyName_));
}

}  // namespace customspelling
