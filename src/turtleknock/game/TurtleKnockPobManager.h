#pragma once

#include "stage/physics/Contact.h"
#include "turtleknock/levels/TKLevelLayoutObject.h"
#include "turtleknock/pieces/TKPobEntity.h"

namespace turtleknock {

class TurtleKnockGameManager;

// Builds a level, and sees what becomes of its pieces: what hits what and how hard, what bombs do, and what
// falls into the water. It reports to the game manager, which owns it.
class TurtleKnockPobManager : public stage::Object {
 public:
  TurtleKnockPobManager(TurtleKnockGameManager& game, stage::Tag waterCbType, stage::Tag collisionCbType);

  // Leaves out pieces that can't be, with an error.
  void setupLevel(const TKLevelLayoutObject& level);
  // What has left the course at a side counts as fallen into the water.
  void update();

  // Not in the water yet.
  int turtlesLeft() const { return turtles_ - turtlesInWater_; }
  bool allTurtlesAreInWater() const { return turtlesLeft() == 0; }
  // Of the pieces as they were placed; at least 0.
  double xPosOfFurthestPob() const { return xPosOfFurthestPob_; }

 private:
  void createPob(const TKPobObject& record);
  void handlePobEntityEnterWater(TKPobEntity& pob);
  void handleWaterContact(const stage::Contact& contact);
  void handleCollision(const stage::Contact& contact);
  void applyDamageToPob(TKPobEntity& pob, double amount);
  void explodeBomb(BombEntity& bomb);

  TurtleKnockGameManager& game_;
  stage::Tag collisionCbType_;
  // What the sea reports; bombs sink unseen.
  stage::Tag pobCbType_;
  int turtles_ = 0;
  int turtlesInWater_ = 0;
  double xPosOfFurthestPob_ = 0;
};

}  // namespace turtleknock
