#include "common/tools/QMURLMonitor.h"

#include "common/tools/URLTimeStamper.h"

namespace common {

QMURLMonitor::QMURLMonitor(std::string url)
    : url_(std::move(url)),
      probe_(stage::make<stage::Transfer>()),
      timer_(stage::make<stage::Timer>(REQUEST_TIMEOUT_DURATION, 1)) {
  probe_->bindTo(this);
  probe_->addEventListener(stage::Event::COMPLETE, this, &QMURLMonitor::onSuccess);
  probe_->addEventListener(stage::ErrorEvent::IO_ERROR, this, &QMURLMonitor::onError);
  timer_->bindTo(this);
  timer_->addEventListener(stage::Timer::TIMER, this, &QMURLMonitor::onTimer);
}

void QMURLMonitor::startNextRequest() {
  wait(REQUEST_TIMEOUT_DURATION);
  probing_ = true;
  probe_->load({.url = url_ + URLTimeStamper::getTimeStamp()});
}

void QMURLMonitor::onTimer() {
  if (probing_)
    onFailure();
  else
    startNextRequest();
}

void QMURLMonitor::onSuccess() {
  wait(NEXT_POLL_TIMER_ONLINE);
  setStatus(STATUS_ONLINE);
  if (!std::exchange(initialSetupComplete_, true)) dispatchEvent(stage::Event(INITIAL_SETUP_COMPLETE));
  dispatchEvent(stage::Event(PROBED));
}

void QMURLMonitor::onError() {
  // A refusal comes at once, while the device may still be looking for its network: the first probes always
  // take their full time.
  if (!isStatusUnset()) onFailure();
}

void QMURLMonitor::onFailure() {
  if (isStatusUnset() && ++initialTimeoutsCount_ < MAX_INITIAL_TIMEOUTS) return startNextRequest();
  const bool givesUp = isStatusUnset();
  wait(NEXT_POLL_TIMER_OFFLINE);
  setStatus(STATUS_OFFLINE);
  if (givesUp) dispatchEvent(stage::Event(INITIAL_SETUP_TIMEOUT));
  dispatchEvent(stage::Event(PROBED));
}

void QMURLMonitor::wait(double milliseconds) {
  probe_->close();
  probing_ = false;
  timer_->reset();
  timer_->setDelay(milliseconds);
  timer_->start();
}

void QMURLMonitor::setStatus(const char* status) {
  if (std::exchange(currentStatus_, status) != status) dispatchEvent(stage::Event(STATUS_CHANGE));
}

}  // namespace common
