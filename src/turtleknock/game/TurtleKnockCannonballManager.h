#pragma once

#include "stage/physics/Contact.h"

namespace turtleknock {

class TurtleKnockGameManager;

// Fires the cannonballs of a round, and sees them fall into the water. Its game manager owns it.
class TurtleKnockCannonballManager : public stage::Object {
 public:
  TurtleKnockCannonballManager(TurtleKnockGameManager& game, stage::Tag waterCbType,
                               stage::Tag collisionCbType);

  void fireCannonball(stage::Point impulse);

 private:
  void handleWaterContact(const stage::Contact& contact);

  TurtleKnockGameManager& game_;
  stage::Tag collisionCbType_;
  stage::Tag cannonballCbType_;
};

}  // namespace turtleknock
