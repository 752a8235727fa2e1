#pragma once

#include "stage/physics/Material.h"

namespace minigames {

// Of the ball and all that it bounces off.
constexpr stage::Material BOUNCING_ICE{.elasticity = 1};
// Of the edges of the screen: it doesn't turn the ball either.
constexpr stage::Material SMOOTH_WALL{
    .elasticity = 1, .dynamicFriction = 0, .staticFriction = 0, .rollingFriction = 0};

}  // namespace minigames
