#pragma once

#include "arcade/game/QMPhysicsEntity.h"
#include "penpen/pobs/Bob.h"
#include "penpen/pobs/PobKind.h"

namespace penpen {

// One thing of a level: a fish, a fuel can, an obstacle, a portal. It pushes nothing; the penguin only
// touches it. The object spawner lends it to one record of the level after the other.
class PobEntity : public arcade::QMPhysicsEntity {
 public:
  // They meet the penguin, but not each other.
  static constexpr std::uint32_t PENPEN_GROUP = 1;
  static constexpr std::uint32_t POBS_GROUP = 2;

  PobEntity(const PobKind& kind, const std::string& spriteKey, stage::Tag pobCollisionType);

  const PobKind& kind() const { return kind_; }

  // Where it is put there its bobbing begins.
  void setY(double y) override;
  // Once in every frame; only jellyfish move.
  void pobMoveLoop();
  void enterSlowmo() { bob_.yVeloc = PenpenGameRules::SLOWMO_WATER_OBST_Y_VELOC; }
  void exitSlowmo() { bob_.yVeloc = PenpenGameRules::WATER_OBST_Y_VELOC; }

  std::string toString() const override;

 private:
  const PobKind& kind_;
  Bob bob_;
};

}  // namespace penpen
