#include "common/frame/commands/CreditsAndPointsController.h"

#include "common/frame/QMFacade.h"
#include "common/records/SpendCreditsProxy.h"
#include "common/records/UserVO.h"

namespace common {

void CreditsAndPointsController::execute(const mvc::Notification& notification) {
  const int amount = notification.body.toInteger();
  if (notification.name == QMFacade::SPEND_CREDITS) return SpendCreditsProxy::spendCredits(*facade(), amount);

  UserVO& user = UserVO::getInstance();
  if (notification.name == QMFacade::INCREMENT_CREDITS_DISPLAY) user.incrementCredits(amount);
  if (notification.name == QMFacade::DECREMENT_CREDITS_DISPLAY) user.decrementCredits(amount);
  if (notification.name == QMFacade::INCREMENT_POINTS_DISPLAY) user.incrementPoints(amount);
  sendNotification(QMFacade::USER_VO_UPDATED);
}

}  // namespace common
