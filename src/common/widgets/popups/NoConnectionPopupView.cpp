#include "common/widgets/popups/NoConnectionPopupView.h"

#include "common/tools/events/PopupEvent.h"

namespace common {

NotificationPopupView::Answers NoConnectionPopupView::answers() const {
  return requiresLogoutBtn_ ? NotificationPopupView::answers() : Answers{PopupEvent::RETRY_CLICK};
}

void NoConnectionPopupView::sendAnswer(std::string_view answer) {
  sendPopupEvent(answer == PopupEvent::RETRY_CLICK ? PopupEvent::NO_CONNECTION_POPUP_RETRY_CLICK
                                                   : PopupEvent::NO_CONNECTION_POPUP_LOGOUT_CLICK,
                 message());
}

}  // namespace common
