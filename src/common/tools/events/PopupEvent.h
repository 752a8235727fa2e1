/*
 * Tells a popup's events apart by their type alone, so it adds no field to BodyEvent and takes
 * over its constructors.
 */
#pragma once

#include "common/tools/events/BodyEvent.h"

namespace common {

// What a popup says of its buttons; the body is the popup's text.
class PopupEvent : public BodyEvent {
 public:
  // The prefix keeps these texts distinct from the types of other classes, such as
  // "KeyboardManager.keyDown".
  static constexpr const char* OK_CLICK = "PopupEvent.OkClick";
  static constexpr const char* YES_CLICK = "PopupEvent.YesClick";
  static constexpr const char* NO_CLICK = "PopupEvent.NoClick";
  static constexpr const char* CANCEL_CLICK = "PopupEvent.CancelClick";
  static constexpr const char* RETRY_CLICK = "PopupEvent.RetryClick";
  static constexpr const char* FILE_DETAILS_CLICK = "PopupEvent.FileDetailsClick";
  static constexpr const char* LOGOUT_CLICK = "PopupEvent.LogoutClick";
  static constexpr const char* NO_CONNECTION_POPUP_RETRY_CLICK = "PopupEvent.NoConnectionPopupRetryClick";
  static constexpr const char* NO_CONNECTION_POPUP_LOGOUT_CLICK = "PopupEvent.NoConnectionPopupLogoutClick";
  static constexpr const char* REACTIVATION_POPUP_OK_CLICK = "PopupEvent.ReactivationPopupOkClick";
  static constexpr const char* CLOSE_CLICK = "PopupEvent.CloseClick";
  static constexpr const char* REMOVE_ME = "PopupEvent.RemoveMe";

  using BodyEvent::BodyEvent;

  // The copy is again a PopupEvent with the same type and body. A field added to this class would
  // have to be passed on here too.
  std::unique_ptr<stage::Event> clone() const override {
    return std::make_unique<PopupEvent>(type(), eventBody());
  }
  std::string toString() const override;
};

}  // namespace common
