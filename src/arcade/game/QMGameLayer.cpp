#include "arcade/game/QMGameLayer.h"

namespace arcade {

QMGameLayer::QMGameLayer(double xRatio, double yRatio)
    : layer_(std::make_shared<QMScene::Layer>(QMScene::Layer{.xRatio = xRatio, .yRatio = yRatio})) {}

void QMGameLayer::addChild(const stage::Ref<QMGameEntity>& entity) {
  entity->clearEntity();
  entity->markedForDeletion_ = false;
  entity->layer_ = this;
  entities_.push_back(entity);
  layer_->entries.push_back(entity->entry_);
  entity->enterSpace();
  entity->addedToStage();
}

void QMGameLayer::updateEntities() {
  for (const auto& entity : std::vector(entities_))
    if (entity->layer_.get() == this) entity->update();
}

void QMGameLayer::markAllEntitiesForDeletion() {
  for (const auto& entity : entities_) entity->markForDeletion();
}

void QMGameLayer::deleteMarkedEntities() {
  for (const auto& entity : std::vector(entities_))
    if (entity->markedForDeletion()) entity->clearEntity();
}

void QMGameLayer::clearLayer() {
  for (const auto& entity : std::vector(entities_)) entity->clearEntity();
}

void QMGameLayer::letGo(QMGameEntity* entity) {
  std::erase(layer_->entries, entity->entry_);
  entity->layer_ = nullptr;
  std::erase(entities_, entity);
}

}  // namespace arcade
