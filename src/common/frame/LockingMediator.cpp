#include "common/frame/LockingMediator.h"

#include <algorithm>

#include "common/records/RunningProxiesVO.h"
#include "common/records/requests/QMProxy.h"
#include "common/tools/consts/PopupConsts.h"

namespace common {

using N = QMNotifications;

LockingMediator::LockingMediator(std::string mediatorName, const stage::Ref<LockingView>& screen)
    : QMMediator(std::move(mediatorName), screen) {
  relay(screen->showTimeoutPopupEvent(), N::SHOW_ERROR_POPUP, PopupConsts::SHOP_TIMEOUT_ALERT);
  onOk(PopupConsts::SHOP_TIMEOUT_ALERT, [this] { view<LockingView>()->unlockAfterTimeout(); });
  on(N::SHOW_NO_CONNECTION_POPUP, [this] { followConnection(); });
  on(N::RETRY_REQUEST, [this] { followConnection(); });
  // Nothing arrives in the background.
  on(N::DEACTIVATE_APP, [this] {
    view()->deactivate();
    view<LockingView>()->holdTimeout();
  });
  on(N::REACTIVATE_APP, [this] {
    view()->reactivate();
    followConnection();
  });
}

void LockingMediator::followConnection() {
  const auto requests = RunningProxiesVO::getInstance().proxiesOf(coreKey());
  const bool waits = std::ranges::any_of(requests, [](const auto& request) { return request->isHeld(); });
  waits ? view<LockingView>()->holdTimeout() : view<LockingView>()->resumeTimeout();
}

}  // namespace common
