#include "common/records/SpendCreditsProxy.h"

#include "common/records/RunningProxiesVO.h"
#include "common/records/UserVO.h"
#include "common/records/requests/SpendCreditsRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"
#include "mvc/Facade.h"

namespace common {

using N = QMNotifications;

stage::Ref<SpendCreditsProxy> SpendCreditsProxy::payingFor(const mvc::Facade& core, int amount) {
  for (const auto& proxy : RunningProxiesVO::getInstance().proxies())
    if (auto* paying = dynamic_cast<SpendCreditsProxy*>(proxy.get());
        paying && paying->home() == core.key() && paying->underWay_.contains(amount))
      return paying;
  return nullptr;
}

bool SpendCreditsProxy::isAgreed(const mvc::Facade& core, int amount) {
  return UserVO::getInstance().paidAhead.contains(amount) || payingFor(core, amount);
}

void SpendCreditsProxy::spendCredits(mvc::Facade& core, int amount) {
  std::multiset<int>& paidAhead = UserVO::getInstance().paidAhead;
  if (const auto paid = paidAhead.find(amount); paid != paidAhead.end()) {
    paidAhead.erase(paid);
    return core.sendNotification(N::SPEND_CREDITS_SUCCESS);
  }
  core.sendNotification(N::SHOW_SAVING_POPUP, PopupConsts::SAVING_DATA_MSG);
  const stage::Ref<SpendCreditsProxy> paying = payingFor(core, amount);
  if (!paying) return core.obtainProxy<SpendCreditsProxy>()->pay(amount);
  // It went on in the launcher when the module was left.
  if (paying->isAway()) paying->moveTo(core);
}

void SpendCreditsProxy::pay(int amount) {
  underWay_.insert(amount);
  send(stage::make<SpendCreditsRequest>(amount),
       {.onSuccess = {this, [this, amount](const APIRequest& answer) { onPaid(answer, amount); }},
        .error = QMError("Error spending credits"),
        .popupText = PopupConsts::SPEND_CREDITS_ERROR,
        .retryText = PopupConsts::SPEND_CREDITS_ERROR,
        .onFailure = {this, [this, amount] { underWay_.erase(amount); }}});
}

void SpendCreditsProxy::onPaid(const APIRequest& answer, int amount) {
  underWay_.erase(amount);
  sendNotification(N::HIDE_SAVING_POPUP);
  if (!answer.isInBalance()) sendNotification(N::DECREMENT_CREDITS_DISPLAY, amount);
  if (isAway())
    UserVO::getInstance().paidAhead.insert(amount);
  else
    sendNotification(N::SPEND_CREDITS_SUCCESS);
}

}  // namespace common
