#pragma once

#include "arcade/game/QMGameManager.h"
#include "koalalaunch/game/FruitTarget.h"
#include "koalalaunch/game/KoalaSling.h"
#include "koalalaunch/terrain/PointLine.h"

namespace koalalaunch {

// The rules of the koala game: a sling on the right, and a tree full of fruit on the left. What tears a fruit
// off lets its colour act: oranges are counted, red ones explode, purple ones call another koala. It has no
// end.
class KoalaLaunchGameManager : public arcade::QMGameManager {
 public:
  static constexpr const char* GOAL_COUNT = "goalCount";  // for the HUD: oranges that still hang

  static constexpr double TERRAIN_OFFSET_X = -100;
  static constexpr double MAX_KOALA_POWER = -1000;
  static constexpr double BOMB_POWER = 300;

  using QMGameManager::QMGameManager;

  // A press near the sling grabs it.
  void startLaunch(double x, double y);
  // Pulls it there, if it is grabbed and doesn't point away from the tree.
  void dragLaunch(double x, double y);
  // Lets go. A sling that was never pulled shoots nothing.
  void attemptLaunch();

  const KoalaSling& sling() const { return *sling_; }
  // All that are in play, hanging or fallen.
  std::vector<stage::Ref<FruitTarget>> fruits() const;
  int goalCount() const { return goalCount_; }

 protected:
  void setupGame() override;

 private:
  void listen();
  void setupTerrain();
  double getNormalTerrainY(double x) const;
  void generateLauncher();
  void setupTargets(double treeY);
  void generateTarget(double x, double y);
  void makeKoala(stage::Point place, stage::Point velocity = {});
  void generateExplosion(stage::Point place);

  void onGoalFruitScored();
  void onBombActivate(const stage::Joint& joint);
  void onDropActivate();
  void onGoalFruitFell(const stage::Contact& contact);

  stage::Ref<arcade::QMGameLayer> backgroundLayer_;
  stage::Ref<arcade::QMGameLayer> sceneryLayer_;
  stage::Ref<arcade::QMGameLayer> gameLayer_;
  stage::Ref<arcade::QMGameLayer> launcherLayer_;
  stage::Ref<KoalaSling> sling_;
  PointLine terrainLine_;

  bool launcherActive_ = false;
  // In radians; none before the first pull.
  std::optional<double> launchAngle_;
  int goalCount_ = 0;

  stage::Tag terrain_;
  stage::Tag goalTarget_;
  stage::Tag fruitConstraint_;
  stage::Tag bombConstraint_;
  stage::Tag dropConstraint_;
};

}  // namespace koalalaunch
