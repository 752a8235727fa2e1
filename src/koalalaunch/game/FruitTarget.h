#pragma once

#include "arcade/game/QMPhysicsEntity.h"
#include "stage/physics/Joint.h"

namespace koalalaunch {

// A fruit that hangs by its stalk below an anchor, until something tears it off.
class FruitTarget : public arcade::QMPhysicsEntity {
 public:
  FruitTarget(const std::string& spriteKey, stage::Point place, double anchorOffset = -40);

  stage::Body* anchor() const { return anchor_; }
  stage::Joint* constraint() const { return constraint_; }
  bool isHanging() const { return constraint_->space(); }

 private:
  stage::Ref<stage::Body> anchor_;
  stage::Ref<stage::Joint> constraint_;
};

}  // namespace koalalaunch
