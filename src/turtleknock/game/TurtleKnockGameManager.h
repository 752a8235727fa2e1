#pragma once

#include <optional>

#include "arcade/game/QMGameManager.h"
#include "turtleknock/game/TKAnimations.h"
#include "turtleknock/game/TurtleKnockCamera.h"
#include "turtleknock/game/TurtleKnockCannonballManager.h"
#include "turtleknock/game/TurtleKnockCloudManager.h"
#include "turtleknock/game/TurtleKnockPobManager.h"

namespace turtleknock {

// The rules of one round, an attempt at one level: aiming, firing, points and how it ends. The level is that
// of TurtleKnockModuleVO, and what happens is written into TurtleKnockUserDataVO.
class TurtleKnockGameManager : public arcade::QMGameManager {
 public:
  static constexpr const char* LEVEL_FAILED = "TurtleKnockGameManager.LevelFailed";      // {points}
  static constexpr const char* LEVEL_COMPLETE = "TurtleKnockGameManager.LevelComplete";  // {points}
  // The first time that a world's last level earns a star; the world's number.
  static constexpr const char* WORLD_COMPLETE = "TurtleKnockGameManager.WorldComplete";

  using QMGameManager::QMGameManager;

  // Belongs to the view that shows the round.
  void storeCamera(arcade::QMCamera* camera);
  // Lets the pieces come to rest before the first step is played. Nothing breaks meanwhile.
  void settle();

  int remainingShots() const { return remainingShots_; }
  double points() const { return points_; }
  int turtlesLeft() const { return pobs_->turtlesLeft(); }
  // Whether all that can fall has come to rest, or into the water.
  bool areAllDryPhysicsBodiesAsleep() const;

  // For its helpers.
  TurtleKnockLayers& layers() { return *layers_; }
  void setRemainingShots(int shots);
  // Dynamic pieces and cannonballs that are neither in the water nor broken.
  const std::vector<stage::Ref<TKPobEntity>>& dryDynamicPhysEntities() const { return dry_; }
  void addToDryDynamicPhysEntities(TKPobEntity* entity) { dry_.push_back(entity); }
  void removeFromDryDynamicPhysEntities(TKPobEntity* entity) { std::erase(dry_, entity); }
  // Earns them, when there are any.
  void showPointsAnimation(double points, stage::Point place);
  void turtleEnteredWater();
  void explodeItem(TKStuff::Break breaks, stage::Point place);

 protected:
  void setupGame() override;
  void update(double dt) override;
  void onUIEvent(const std::string& key, const stage::Value& body) override;

 private:
  void setupScene();
  void setupPobs();
  void setPoints(double points);

  void moveCrosshair(const stage::Value& place);
  void recalculateFiringAngle();
  void fireCannon();
  void boostPobs();

  void startEndOfRoundTimer();
  void checkEndOfRound();
  void decideRound();
  void payRemainingShot();
  void stopRound();
  void levelFailed();
  void levelComplete();
  void storeStars();

  std::optional<TurtleKnockLayers> layers_;
  std::optional<TurtleKnockCloudManager> clouds_;
  std::optional<TurtleKnockExplosionManager> explosions_;
  std::optional<TurtleKnockPointsManager> pointsPictures_;
  stage::Ref<TurtleKnockPobManager> pobs_;
  stage::Ref<TurtleKnockCannonballManager> cannonballs_;
  stage::Ref<arcade::QMGameEntity> cannon_;
  TurtleKnockCamera camera_;
  std::vector<stage::Ref<TKPobEntity>> dry_;

  // In design pixels of the screen; none until the controls are there.
  std::optional<stage::Point> crosshair_;
  bool crosshairHasMoved_ = false;
  // In radians, from the right upwards; none until the player has aimed where the cannon can point.
  std::optional<double> firingAngle_;
  int remainingShots_ = 0;
  double points_ = 0;

  stage::Ref<arcade::QMGameTimer> endOfRoundTimer_;
  stage::Ref<arcade::QMGameTimer> bonusTimer_;
  bool roundIsOver_ = false;
};

}  // namespace turtleknock
