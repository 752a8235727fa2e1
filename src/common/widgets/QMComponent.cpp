#include "common/widgets/QMComponent.h"

#include <algorithm>

#include "common/tools/QMLogger.h"

namespace common {

QMComponent::QMComponent() = default;

void QMComponent::enableMe() {
  enabled_ = true;
  enableComponents();
}

void QMComponent::disableMe() {
  enabled_ = false;
  disableComponents();
}

void QMComponent::animateMe() {
  if (enabled_) animateComponents();
}

void QMComponent::enableTween(double duration) {
  if (tween_) return;
  tween_ = stage::make<stage::Tween>(this, duration);
  tween_->onComplete({this, &QMComponent::defaultTweenComplete});
}

void QMComponent::tweenTo(const stage::Point& pos) { tweenParams({{"x", pos.x}, {"y", pos.y}}); }
void QMComponent::tweenXto(double xVal) { tweenParams({{"x", xVal}}); }
void QMComponent::tweenYto(double yVal) { tweenParams({{"y", yVal}}); }

void QMComponent::tweenParams(const std::map<std::string, double>& params) {
  if (tween_) tween_->to(params);
}

void QMComponent::onTweenComplete(const stage::Tween::Handler& func) {
  if (tween_) tween_->onComplete(func);
}

void QMComponent::setPosition(const stage::Point& newPoint) {
  if (tween_) tween_->end();
  setPlace(newPoint.x, newPoint.y);
}

void QMComponent::clearComponentData() {
  disableMe();
  clearAllQMTimers();
  endTween();
  endBonds();
  clearComponents();
}

void QMComponent::sendEvent(std::string_view action, bool lockOverride) {
  if (locked_ && !lockOverride)
    return QMLogger::warning(toString() + " tried to call sendEvent(" + std::string(action) +
                             ") but it is locked. If you want to send the event you need to send through a "
                             "lockOverride");
  dispatchEvent(stage::Event(action, true));
}

void QMComponent::clearComponents() {
  endTween();
  ComponentOwner::clearComponents();
}

void QMComponent::reorderComponents(const std::vector<stage::Ref<QMComponent>>& compsAr) {
  std::vector<int> places;
  for (const auto& component : compsAr)
    if (component) places.push_back(childIndex(component));
  std::sort(places.begin(), places.end());
  auto place = places.begin();
  for (const auto& component : compsAr)
    if (component) setChildIndex(component, *place++);
}

stage::Ref<QMTimer> QMComponent::createQMTimer(QMTimer* timer, double duration, int numCycles,
                                               const stage::Callback<>& onCycleFunc,
                                               const stage::Callback<>& onCompleteFunc, bool autoStart) {
  stage::Ref<QMTimer> used = timer;
  if (!used || used->hasBeenCleared())
    used = stage::make<QMTimer>(duration, numCycles, onCycleFunc, onCompleteFunc);
  else
    used->reset();
  used->stop();
  if (std::find(qmTimersVec_.begin(), qmTimersVec_.end(), used) == qmTimersVec_.end())
    qmTimersVec_.push_back(used);
  if (autoStart) used->start();
  return used;
}

void QMComponent::clearAllQMTimers() {
  for (const auto& timer : std::exchange(qmTimersVec_, {})) timer->clearTimer();
}

void QMComponent::endTween() {
  if (tween_) std::exchange(tween_, nullptr)->end();
}

}  // namespace common
