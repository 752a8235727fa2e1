#include "arcade/game/QMGameManager.h"

#include <cmath>

#include "arcade/game/QMPhysicsEntity.h"
#include "common/tools/QMLogger.h"
#include "common/tools/events/CustomEvent.h"
#include "common/tools/sound/SoundManager.h"

namespace arcade {

namespace {

constexpr double LONGEST_STEP = 0.1;

double checkedStep(double dt) {
  if (std::isnan(dt)) return QMGameManager::STEP;
  if (dt > 0 && dt <= LONGEST_STEP) return dt;
  common::QMLogger::warning("Arcade Game Invalid Timestep. $dt = " + stage::numberText(dt));
  return dt > 0 ? LONGEST_STEP : QMGameManager::STEP;
}

}  // namespace

QMGameManager::QMGameManager(const stage::Ref<QMGameRipper>& gameRipper) : gameRipper_(gameRipper) {
  running_ = this;
}

QMGameRipper* QMGameManager::gameRipper() { return running_ ? running_->gameRipper_.get() : nullptr; }
stage::Space* QMGameManager::space() { return running_ ? running_->space_.get() : nullptr; }

void QMGameManager::setup(double width, double height) {
  width_ = width;
  height_ = height;
  setupGame();
}

void QMGameManager::onUpdateGameManager(double dt) {
  if (isDisposed_) return;
  const stage::Ref<QMGameManager> kept(this);
  update(dt);
  if (isEnabled_ && !prestepIsRunning) tickTimers();
  deleteMarked();
  if (!isDisposed_) sendValues();
}

void QMGameManager::update(double dt) {
  if (space_) space_->step(checkedStep(dt));
  if (!isDisposed_) movePictures();
  if (!isDisposed_) deliverUIEvents();
  for (const auto& layer : std::vector(layers_))
    if (!isDisposed_) layer->updateEntities();
}

void QMGameManager::movePictures() {
  if (!space_) return;
  for (const auto& body : space_->awakeBodies())
    if (auto* entity = body->entity<QMPhysicsEntity>()) entity->updatePhysics();
}

void QMGameManager::deliverUIEvents() {
  for (const stage::Value& event : std::exchange(uiEvents_, {}))
    if (!isDisposed_) onUIEvent(event.get("key").text(), event.get("body"));
}

void QMGameManager::sendValues() {
  if (!hudIsThere_) return;
  const stage::Value hud = std::exchange(hudValues_, stage::Value::record());
  const stage::Value ui = std::exchange(uiValues_, stage::Value::record());
  if (!hud.members().empty()) sendCustomEvent(UPDATE_HUD, hud);
  if (!ui.members().empty() && !isDisposed_) sendCustomEvent(UPDATE_UI, ui);
}

void QMGameManager::handleHUDMediatorRegistered() {
  hudIsThere_ = true;
  sendValues();
}

void QMGameManager::tickTimers() {
  for (const auto& timer : std::vector(timers_)) timer->tick();
  std::erase_if(timers_, [](const auto& timer) { return !timer->running() && timer->isHeldOnce(); });
}

void QMGameManager::deleteMarked() {
  for (const auto& layer : std::vector(layers_)) {
    if (!layer->markedForDeletion()) {
      layer->deleteMarkedEntities();
      continue;
    }
    layer->clearLayer();
    std::erase(scene_.layers, layer->layer_);
    std::erase(layers_, layer);
  }
}

void QMGameManager::addLayer(const stage::Ref<QMGameLayer>& layer) {
  layers_.push_back(layer);
  scene_.layers.push_back(layer->layer_);
}

stage::Ref<QMGameEntity> QMGameManager::addToLayer(QMGameLayer& layer, const std::string& spriteKey, double x,
                                                   double y) {
  const auto entity = stage::make<QMGameEntity>(spriteKey);
  entity->setPlace(x, y);
  layer.addChild(entity);
  return entity;
}

stage::Ref<QMGameTimer> QMGameManager::createTimer(double milliseconds, int numCycles,
                                                   const stage::Callback<>& onCycle,
                                                   const stage::Callback<>& onComplete) {
  const auto timer = stage::make<QMGameTimer>(milliseconds, numCycles, onCycle, onComplete);
  timer->start();
  timers_.push_back(timer);
  return timer;
}

void QMGameManager::sendCustomEvent(std::string_view eventName, const stage::Value& body) {
  dispatchEvent(common::CustomEvent(eventName, body));
}

common::SoundManager& QMGameManager::soundManager() { return common::SoundManager::getInstance(); }

void QMGameManager::enable() {
  isEnabled_ = true;
  soundManager().reactivate();
}

void QMGameManager::disable() {
  isEnabled_ = false;
  soundManager().deactivate();
}

void QMGameManager::toggleMute() { soundManager().toggleSoundEffects(); }

void QMGameManager::dispose() {
  if (isDisposed_) return;
  isDisposed_ = true;
  uiEvents_.clear();
  for (const auto& timer : std::exchange(timers_, {})) timer->stop();
  for (const auto& layer : std::exchange(layers_, {})) layer->clearLayer();
  scene_.layers.clear();
  if (space_) space_->clear();
  space_ = nullptr;
  soundManager().clearAllSoundEffectPlayers();
  gameRipper_->dispose();
  if (running_.get() == this) running_ = nullptr;
}

}  // namespace arcade
