#include "common/specialmodel/SpendCreditsProxy.h"

#include "common/api/SpendCreditsRequest.h"
#include "common/consts/PopupConsts.h"
#include "common/core/QMFacade.h"

namespace common {

void SpendCreditsProxy::spendCredits(int amount) {
  sendNotification(QMFacade::SHOW_SAVING_POPUP, PopupConsts::SAVING_DATA_MSG);
  const auto onSpent = [this, amount] {
    sendNotification(QMFacade::HIDE_SAVING_POPUP);
    sendNotification(QMFacade::DECREMENT_CREDITS_DISPLAY, amount);
    sendNotification(QMFacade::SPEND_CREDITS_SUCCESS);
  };
  send(stage::make<SpendCreditsRequest>(amount), {.onSuccess = {this, onSpent},
                                                  .error = QMError("Error spending credits"),
                                                  .popupText = PopupConsts::SPEND_CREDITS_ERROR});
}

}  // namespace common
