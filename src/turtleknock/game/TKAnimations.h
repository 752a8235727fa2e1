#pragma once

#include <map>

#include "common/tools/ObjectPool.h"
#include "turtleknock/game/TurtleKnockLayers.h"

namespace turtleknock {

// Pictures that play once at a place in the world and are used again. A round's game manager owns them and
// has them updated in each step.
class TKAnimations {
 public:
  // The pictures of these keys must have been ripped.
  TKAnimations(TurtleKnockLayers& layers, const std::vector<std::string>& spriteKeys);

  void play(const std::string& spriteKey, stage::Point place);
  // Takes away those that have ended.
  void update();

 private:
  using Entity = arcade::QMGameEntity;

  TurtleKnockLayers& layers_;
  std::map<std::string, common::ObjectPool<Entity>, std::less<>> pools_;
  std::vector<stage::Ref<Entity>> playing_;
};

// An explosion where a piece breaks.
class TurtleKnockExplosionManager : public TKAnimations {
 public:
  explicit TurtleKnockExplosionManager(TurtleKnockLayers& layers);
};

// The points where they are earned.
class TurtleKnockPointsManager : public TKAnimations {
 public:
  explicit TurtleKnockPointsManager(TurtleKnockLayers& layers);

  // Shows nothing, with an error, for a value that has no picture.
  void addAnimation(double points, stage::Point place);
};

}  // namespace turtleknock
