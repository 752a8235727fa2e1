#pragma once

#include "arcade/game/QMGameEntity.h"

namespace arcade {

// Entities at one depth, the later in front. The ratios are the shares of the camera's way that it follows: 0
// stands still on the screen, 1 goes with the world. The game manager owns it.
class QMGameLayer : public stage::Object {
 public:
  explicit QMGameLayer(double xRatio = 1, double yRatio = 1);

  double xRatio() const { return layer_->xRatio; }

  // A body goes into the running game's space.
  void addChild(const stage::Ref<QMGameEntity>& entity);
  const std::vector<stage::Ref<QMGameEntity>>& entities() const { return entities_; }

  void updateEntities();
  virtual void markAllEntitiesForDeletion();
  // Clears those that are marked.
  void deleteMarkedEntities();
  void clearLayer();

  // The whole layer goes at the end of the step.
  void markForDeletion() { markedForDeletion_ = true; }
  bool markedForDeletion() const { return markedForDeletion_; }

 private:
  friend class QMGameEntity;
  friend class QMGameManager;

  void letGo(QMGameEntity* entity);

  std::shared_ptr<QMScene::Layer> layer_;
  std::vector<stage::Ref<QMGameEntity>> entities_;
  bool markedForDeletion_ = false;
};

}  // namespace arcade
