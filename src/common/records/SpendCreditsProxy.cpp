#include "common/records/SpendCreditsProxy.h"

#include "common/records/requests/SpendCreditsRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"

namespace common {

void SpendCreditsProxy::spendCredits(int amount) {
  sendNotification(QMNotifications::SHOW_SAVING_POPUP, PopupConsts::SAVING_DATA_MSG);
  const auto onSpent = [this, amount] {
    sendNotification(QMNotifications::HIDE_SAVING_POPUP);
    sendNotification(QMNotifications::DECREMENT_CREDITS_DISPLAY, amount);
    sendNotification(QMNotifications::SPEND_CREDITS_SUCCESS);
  };
  send(stage::make<SpendCreditsRequest>(amount), {.onSuccess = {this, onSpent},
                                                  .error = QMError("Error spending credits"),
                                                  .popupText = PopupConsts::SPEND_CREDITS_ERROR});
}

}  // namespace common
