#include "common/records/SpendCreditsProxy.h"

#include "common/records/PaidAhead.h"
#include "common/records/RunningProxiesVO.h"
#include "common/records/UserVO.h"
#include "common/records/requests/OpenCalls.h"
#include "common/records/requests/SpendCreditsRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"
#include "mvc/Facade.h"

namespace common {

using N = QMNotifications;

namespace {

// Among what is paid ahead: the number of payments that have led to nothing, and the key of the call whose
// answer has not come.
std::string paymentsOf(int amount) { return "payments of " + std::to_string(amount); }
std::string callOf(int amount) { return "call for " + std::to_string(amount); }

}  // namespace

stage::Ref<SpendCreditsProxy> SpendCreditsProxy::payingFor(int amount) {
  for (const auto& proxy : RunningProxiesVO::getInstance().proxies())
    if (auto* paying = dynamic_cast<SpendCreditsProxy*>(proxy.get());
        paying && paying->underWay_.contains(amount))
      return paying;
  return nullptr;
}

int SpendCreditsProxy::paidAhead(int amount) { return PaidAhead::get(paymentsOf(amount)).toInteger(); }

bool SpendCreditsProxy::isAgreed(int amount) { return paidAhead(amount) > 0 || payingFor(amount); }

bool SpendCreditsProxy::canPay(int amount) {
  return UserVO::getInstance().credits() >= amount || isUnanswered(amount);
}

bool SpendCreditsProxy::isUnanswered(int amount) { return !PaidAhead::get(callOf(amount)).isNone(); }

void SpendCreditsProxy::spendCredits(mvc::Facade& core, int amount) {
  if (const int payments = paidAhead(amount); payments > 0) {
    PaidAhead::set(paymentsOf(amount), payments - 1);
    return core.sendNotification(N::SPEND_CREDITS_SUCCESS);
  }
  core.sendNotification(N::SHOW_SAVING_POPUP, PopupConsts::SAVING_DATA_MSG);
  const stage::Ref<SpendCreditsProxy> paying = payingFor(amount);
  if (!paying) return core.obtainProxy<SpendCreditsProxy>()->pay(amount);
  // It went on in the launcher when its module was left.
  paying->underWay_[amount] = core.key();
  if (paying->coreKey() != core.key()) paying->moveTo(core);
}

void SpendCreditsProxy::pay(int amount) {
  const auto call = stage::make<SpendCreditsRequest>(amount);
  if (const stage::Value unanswered = PaidAhead::get(callOf(amount)); unanswered.isText())
    call->setKey(unanswered.text());
  else
    PaidAhead::set(callOf(amount), call->key());
  underWay_[amount] = coreKey();
  send(call,
       {.onSuccess = {this, [this, amount](const APIRequest& answer) { onPaid(answer, amount); }},
        .error = QMError("Error spending credits"),
        .popupText = PopupConsts::SPEND_CREDITS_ERROR,
        .onFailure = {this, [this, amount](const APIRequest& request) { onFailure(request, amount); }}});
}

void SpendCreditsProxy::onPaid(const APIRequest& answer, int amount) {
  const auto payment = underWay_.extract(amount);
  const bool isAwaited = !payment.empty() && payment.mapped() == coreKey();
  PaidAhead::set(callOf(amount), nullptr);
  if (!isAwaited) PaidAhead::set(paymentsOf(amount), paidAhead(amount) + 1);
  sendNotification(N::HIDE_SAVING_POPUP);
  if (!answer.isInBalance()) sendNotification(N::DECREMENT_CREDITS_DISPLAY, amount);
  if (isAwaited) sendNotification(N::SPEND_CREDITS_SUCCESS);
}

void SpendCreditsProxy::onFailure(const APIRequest& request, int amount) {
  underWay_.erase(amount);
  if (!OpenCalls::getInstance().isOpen(request)) PaidAhead::set(callOf(amount), nullptr);
}

}  // namespace common
