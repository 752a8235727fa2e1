#pragma once

#include "common/tools/events/PopupEvent.h"
#include "common/widgets/popups/NotificationPopupView.h"

namespace common {

// Waits for OK after the app has come back.
class ReactivationPopupView : public NotificationPopupView {
 public:
  explicit ReactivationPopupView(const std::string& message) : NotificationPopupView(ALERT, message) {}

 protected:
  void sendAnswer(std::string_view) override { sendPopupEvent(PopupEvent::REACTIVATION_POPUP_OK_CLICK); }
};

}  // namespace common
