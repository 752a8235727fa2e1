#pragma once

#include <functional>
#include <string_view>
#include <vector>

#include "stage/physics/Body.h"

namespace turtleknock {

// What pieces of one stuff have in common.
struct TKStuff {
  // What is heard and seen when a piece breaks; most never do.
  enum class Break { NEVER, BOMB, GLASS, WOOD };

  stage::Material material;
  // Kinematic pieces hang in the air and give way to nothing.
  stage::Body::Type bodyType = stage::Body::Type::DYNAMIC;
  double health = 0;
  // Pictures from whole to nearly broken.
  int damageFrames = 1;
  Break breaks = Break::NEVER;
};

// What all pieces of one item type have in common. The art class has the same name.
struct TKPobKind {
  using Shapes = std::vector<stage::Ref<stage::Shape>>;

  std::string_view itemType;
  const TKStuff& stuff;
  // Measured from the body's origin.
  std::function<Shapes(double scale)> outline;
  // For falling into the water; 0 for those that earn nothing.
  double points = 0;
  // From the body's origin to the middle of the picture.
  stage::Point pictureOffset = {};

  // In the stuff of the kind.
  Shapes makeShapes(double scale) const;

  // None for any other text.
  static const TKPobKind* find(std::string_view itemType);
  static bool isTurtle(std::string_view itemType);
};

}  // namespace turtleknock
