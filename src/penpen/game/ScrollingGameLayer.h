#pragma once

#include "arcade/game/QMGameLayer.h"
#include "arcade/game/ScrollingBackgroundPairObject.h"

namespace penpen {

// A layer of bands that scroll past without end. Each is one picture, shown twice; the copy that has left on
// the left goes to the right of the other.
class ScrollingGameLayer : public arcade::QMGameLayer {
 public:
  using QMGameLayer::QMGameLayer;

  void addSprite(const std::string& spriteKey, double yPos = 0);
  // With the way that the camera has gone.
  void update(double killX);
  void reset();
  void markAllEntitiesForDeletion() override;

 private:
  std::vector<arcade::ScrollingBackgroundPairObject> backgroundPairs_;
};

}  // namespace penpen
