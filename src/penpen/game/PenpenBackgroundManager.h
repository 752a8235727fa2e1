#pragma once

#include "arcade/game/QMGameManager.h"
#include "penpen/game/ScrollingGameLayer.h"

namespace penpen {

// The scenery of the world through which the penguin flies: a still backdrop, and before it two layers of
// bands that scroll more slowly than the flight. The game manager owns it.
class PenpenBackgroundManager {
 public:
  explicit PenpenBackgroundManager(arcade::QMGameManager& gameManager);

  // One of PenpenConsts, in place of the world before.
  void setupNewWorld(std::string_view world);
  // To the beginning of a level.
  void reset();
  // With the way that the camera has gone.
  void update(double killX);

 private:
  stage::Ref<arcade::QMGameLayer> staticBackgroundLayer_;
  stage::Ref<ScrollingGameLayer> middlegroundLayer_;
  stage::Ref<ScrollingGameLayer> foregroundLayer_;
};

}  // namespace penpen
