#include "common/records/OutboxProxy.h"

#include <algorithm>

#include "common/records/AccomplishmentVO.h"
#include "common/records/Outbox.h"
#include "common/records/RunningProxiesVO.h"
#include "common/records/UserVO.h"
#include "common/tools/consts/QMNotifications.h"
#include "mvc/Facade.h"

namespace common {

namespace {

// What is never answered must not hold up a new result for ever.
constexpr int MOST_SILENCES = 3;

}  // namespace

void OutboxProxy::sendWaiting(mvc::Facade& core) {
  if (UserVO::getInstance().id() <= 0) return;
  for (const stage::Ref<APIRequest>& call : Outbox::getInstance().takeWaiting()) {
    const stage::Ref<OutboxProxy> sender = core.obtainProxy<OutboxProxy>();
    const auto onSaved = [sender = sender.get()](const APIRequest& answer) {
      if (answer.lane() == APIRequest::RESULTS) sender->earn(answer);
    };
    sender->send(call, {.onSuccess = {sender, onSaved}, .error = QMError("Error sending from the outbox")});
  }
}

void OutboxProxy::handleNoInternetConnection() {
  const auto proxies = RunningProxiesVO::getInstance().proxies();
  const bool isWaitedFor = std::ranges::any_of(proxies, [](const auto& proxy) {
    const auto* earning = dynamic_cast<EarningProxy*>(proxy.get());
    return earning && earning->proxyName() != NAME && earning->isKeptWaiting();
  });
  if (!isWaitedFor || ++silences_ == MOST_SILENCES) return dispose();
  EarningProxy::handleNoInternetConnection();
}

void OutboxProxy::onAllAnswered() {
  EarningProxy::onAllAnswered();
  if (AccomplishmentVO::getInstance().hasAwardsRemaining())
    sendNotification(QMNotifications::SHOW_AWARD_SUCCESS_POPUP);
}

}  // namespace common
