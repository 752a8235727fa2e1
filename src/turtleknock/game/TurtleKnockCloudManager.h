#pragma once

#include <map>

#include "common/tools/ObjectPool.h"
#include "turtleknock/game/TurtleKnockLayers.h"

namespace turtleknock {

class TKCloudEntity : public arcade::QMGameEntity {
 public:
  using QMGameEntity::QMGameEntity;

  // To the left, in pixels a step.
  double xVelocity = 0;
};

// Five clouds that drift over the sky; for each that leaves a new one comes. A round's game manager owns it.
class TurtleKnockCloudManager {
 public:
  TurtleKnockCloudManager(TurtleKnockLayers& layers, const std::vector<TKSprite>& clouds);

  // One step of their way.
  void update();

 private:
  void createSingleCloud(double minX, double maxX);

  TurtleKnockLayers& layers_;
  std::vector<TKSprite> sprites_;
  std::map<std::string, common::ObjectPool<TKCloudEntity>, std::less<>> pools_;
  std::vector<stage::Ref<TKCloudEntity>> clouds_;
};

}  // namespace turtleknock
