#pragma once

#include "arcade/game/QMPhysicsEntity.h"
#include "turtleknock/pieces/TKPobKind.h"

namespace turtleknock {

// A piece of a level, or a cannonball. It knows how it takes damage and how it looks afterwards; what follows
// is up to the piece manager.
class TKPobEntity : public arcade::QMPhysicsEntity {
 public:
  TKPobEntity(const TKPobKind& kind, const std::string& spriteKey, double initScale = 1);

  const TKPobKind& kind() const { return kind_; }
  std::string_view itemType() const { return kind_.itemType; }

  bool hasEnteredWater() const { return hasEnteredWater_; }
  virtual void enteredWater() { hasEnteredWater_ = true; }

  // While a level settles nothing breaks.
  void disableDamage() { disableDamage_ = true; }
  void enableDamage() { disableDamage_ = false; }
  // True when that destroys the piece, and at each further call until it leaves at the end of the step.
  virtual bool damage(double amount);

  // It has touched an elastic pad.
  void boostOnNextFrame() { boostMe_ = true; }
  // True once for each boost.
  bool boostMe() { return std::exchange(boostMe_, false); }

 protected:
  double health = 0;

 private:
  const TKPobKind& kind_;
  bool disableDamage_ = false;
  bool hasEnteredWater_ = false;
  bool boostMe_ = false;
};

// Can be hurt, but not destroyed. In the water it is happy, and nothing hurts it any more.
class TurtleEntity : public TKPobEntity {
 public:
  using TKPobEntity::TKPobEntity;

  void enteredWater() override;
  bool damage(double amount) override;
};

class BombEntity : public TKPobEntity {
 public:
  using TKPobEntity::TKPobEntity;

  bool hasExploded() const { return hasExploded_; }
  void explodeBomb() { hasExploded_ = true; }

 private:
  bool hasExploded_ = false;
};

// A pad that swings when it is hit.
class ElasticEntity : public TKPobEntity {
 public:
  ElasticEntity(const TKPobKind& kind, const std::string& spriteKey, double initScale);

  bool damage(double amount) override;
};

}  // namespace turtleknock
