#include "common/frame/LockingView.h"

#include <algorithm>

#include "common/frame/LockingPanel.h"
#include "common/tools/QMLogger.h"
#include "common/tools/QMTracker.h"

namespace common {

namespace {

constexpr double TIMEOUT_IN_MS = 15000;

}  // namespace

void LockingView::lockMe(std::string_view state) {
  if (!find(state)) return QMLogger::warning("Invalid state: " + std::string(state));
  state_ = state;
  ++lockNumber_;
  beginTimeout();
  for (LockingPanel* panel : panels()) panel->lockMe();
}

void LockingView::unlockMe() {
  if (timeout_) timeout_->stop();
  state_ = STATE_IDLE;
  for (LockingPanel* panel : panels()) panel->unlockMe();
}

const LockingView::State* LockingView::find(std::string_view state) const {
  const auto found = std::ranges::find(lock_.states, state, &State::name);
  return found == lock_.states.end() ? nullptr : &*found;
}

void LockingView::beginTimeout() {
  isHeld_ = false;
  if (!timeout_)
    timeout_ =
        stage::make<QMTimer>(TIMEOUT_IN_MS, 1, nullptr, stage::Callback<>(this, &LockingView::onTimeout));
  timeout_->reset();
  timeout_->start();
}

void LockingView::holdTimeout() {
  if (!timeout_ || !timeout_->running()) return;
  timeout_->stop();
  isHeld_ = true;
}

void LockingView::resumeTimeout() {
  if (isHeld_ && isLocked()) beginTimeout();
}

void LockingView::extendTimeout() {
  if (timeout_ && timeout_->running()) beginTimeout();
}

void LockingView::onTimeout() {
  QMTracker::trackEvent(QMTrackEvent(lock_.trackingCategory, REQUEST_TIMEOUT, find(state_)->label));
  sendEvent(lock_.showTimeoutPopup);
}

void LockingView::clearViewData() {
  if (timeout_) timeout_->clearTimer();
  QMView::clearViewData();
}

}  // namespace common
