#include "common/tools/QMURLMonitor.h"

#include "common/tools/URLTimeStamper.h"

namespace common {

QMURLMonitor::QMURLMonitor(std::string url)
    : url_(std::move(url)), timer_(stage::make<stage::Timer>(REQUEST_TIMEOUT_DURATION, 1)) {
  timer_->bindTo(this);
  timer_->addEventListener(stage::Timer::TIMER, this, &QMURLMonitor::onTimer);
}

void QMURLMonitor::startNextRequest() {
  // An earlier one may still bring the answer, but no failure any more.
  if (!probes_.empty())
    probes_.back()->removeEventListener(stage::ErrorEvent::IO_ERROR, this, &QMURLMonitor::onError);
  std::erase_if(probes_, [](const auto& probe) { return !probe->connected(); });
  const auto probe = stage::make<stage::Transfer>();
  probe->bindTo(this);
  probe->addEventListener(stage::Event::COMPLETE, this, &QMURLMonitor::onSuccess);
  probe->addEventListener(stage::ErrorEvent::IO_ERROR, this, &QMURLMonitor::onError);
  probes_.push_back(probe);
  probing_ = true;
  wait(REQUEST_TIMEOUT_DURATION);
  probe->load({.url = url_ + URLTimeStamper::getTimeStamp()});
}

void QMURLMonitor::onTimer() {
  if (!probing_ || (isStatusUnset() && ++initialTimeoutsCount_ < MAX_INITIAL_TIMEOUTS))
    return startNextRequest();
  onFailure();
}

void QMURLMonitor::onSuccess() {
  for (const auto& probe : std::exchange(probes_, {})) probe->close();
  probing_ = false;
  wait(NEXT_POLL_TIMER_ONLINE);
  const bool isFirstSuccess = !std::exchange(initialSetupComplete_, true);
  setStatus(STATUS_ONLINE);
  if (isFirstSuccess) dispatchEvent(stage::Event(INITIAL_SETUP_COMPLETE));
  dispatchEvent(stage::Event(PROBED));
}

void QMURLMonitor::onError() {
  // A refusal comes at once, while the device may still be looking for its network: the first probes always
  // take their full time.
  if (!isStatusUnset()) onFailure();
}

void QMURLMonitor::onFailure() {
  const bool isFirstCheck = isStatusUnset();
  probing_ = false;
  wait(NEXT_POLL_TIMER_OFFLINE);
  setStatus(STATUS_OFFLINE);
  if (isFirstCheck) dispatchEvent(stage::Event(INITIAL_SETUP_TIMEOUT));
  dispatchEvent(stage::Event(PROBED));
}

void QMURLMonitor::wait(double milliseconds) {
  timer_->reset();
  timer_->setDelay(milliseconds);
  timer_->start();
}

void QMURLMonitor::setStatus(const char* status) {
  if (std::exchange(currentStatus_, status) != status) dispatchEvent(stage::Event(STATUS_CHANGE));
}

}  // namespace common
