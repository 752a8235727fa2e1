#pragma once

#include "arcade/game/QMPhysicsEntity.h"

namespace blockstack {

// A piece of the tower, in one of six shapes and six skins. It is made fixed, for the bird to carry, and
// falls once it is released.
class Block : public arcade::QMPhysicsEntity {
 public:
  enum Shape { SQUARE, RECT, U, O, L, CR, NUM_SHAPES };
  enum Skin { RUBBER, STONE, ICE, METAL, WOOD, STICKY, NUM_SKINS };

  Block(Shape shape, Skin skin, stage::Tag collisionType);

  // In a quarter turn of its own, chosen by chance.
  void addedToStage() override;
  void letFall();

  Shape shape() const { return shape_; }
  Skin skin() const { return skin_; }
  const char* hitSound() const;
  // Measured as if it stood upright.
  double top() const { return y() - height() / 2; }

 private:
  Shape shape_;
  Skin skin_;
};

}  // namespace blockstack
