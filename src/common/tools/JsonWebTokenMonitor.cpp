#include "common/tools/JsonWebTokenMonitor.h"

#include <cmath>

#include "common/tools/QMJson.h"
#include "common/tools/URLTimeStamper.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "stage/time/Clock.h"

namespace common {

namespace {

// "" when the reply holds none.
std::string tokenIn(const std::string& reply) {
  try {
    return QMJson::parse(reply).get("token").text();
  } catch (const stage::JsonError&) {
    return {};
  }
}

}  // namespace

void JsonWebTokenMonitor::retrieveJsonWebToken(int userId, const Success& onComplete,
                                               const Failure& onError) {
  // By the time of day, which goes on while the device sleeps, and may be set back.
  const double age = std::abs(stage::Clock::instance().wallTime() - timeOfLastUpdate_);
  if (jsonWebToken_.empty() || age >= MAX_MS_SINCE_LAST_UPDATE)
    load(userId, onComplete, onError);
  else
    onComplete(jsonWebToken_);
}

void JsonWebTokenMonitor::load(int userId, const Success& onComplete, const Failure& onError) {
  const auto transfer = stage::make<stage::Transfer>();
  transfer->bindTo(this);
  transfer->addEventListener(stage::Event::COMPLETE, this, [this, onComplete, onError](stage::Event& event) {
    read(static_cast<stage::Transfer&>(*event.target()), onComplete, onError);
  });
  transfer->addEventListener(stage::ErrorEvent::IO_ERROR, this, [onError](stage::Event& event) {
    onError(event.toString(), static_cast<stage::Transfer*>(event.target())->status());
  });
  transfer->load({.url = QMRequestConsts::getJSON_WEB_TOKEN(userId) + URLTimeStamper::getTimeStamp()});
}

void JsonWebTokenMonitor::read(const stage::Transfer& transfer, const Success& onComplete,
                               const Failure& onError) {
  const std::string token = tokenIn(transfer.data());
  const bool isLapsed = transfer.data().find(LOGIN_LAPSED) != std::string::npos;
  if (token.empty()) return onError(isLapsed ? LOGIN_LAPSED : "The reply holds no token.", transfer.status());
  jsonWebToken_ = token;
  timeOfLastUpdate_ = stage::Clock::instance().wallTime();
  onComplete(token);
}

void JsonWebTokenMonitor::resetVO() {
  endBonds();
  jsonWebToken_.clear();
}

}  // namespace common
