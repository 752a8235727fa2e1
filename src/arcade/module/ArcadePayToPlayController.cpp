#include "arcade/module/ArcadePayToPlayController.h"

#include "arcade/records/ArcadeModuleVO.h"
#include "common/records/SpendCreditsProxy.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"

namespace arcade {

using N = common::QMNotifications;

void ArcadePayToPlayController::execute(const mvc::Notification&) {
  const ArcadeModuleVO& game = ArcadeModuleVO::getInstance();
  if (common::SpendCreditsProxy::isAgreed(*facade(), game.costPerPlay()))
    return sendNotification(N::SPEND_CREDITS, game.costPerPlay());
  if (game.playForFree || common::SpendCreditsProxy::canPay(*facade(), game.costPerPlay()))
    sendNotification(N::SHOW_QUERY_POPUP, game.purchaseConfirmationMessage());
  else
    sendNotification(N::SHOW_ALERT_POPUP, common::PopupConsts::ARCADE_INSUFFICIENT_CREDITS_ALERT);
}

}  // namespace arcade
