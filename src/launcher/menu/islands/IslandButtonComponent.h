#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace launcher {

// The picture of an island, which drifts and tilts by itself all the time.
class IslandButtonComponent : public common::AnimatedSpriteComponent {
 public:
  void setupIslandButtonComponent(common::SpriteRipper* spriteRipper, std::string_view spriteName);

  void animateMe() override;

 private:
  // A slow way to and fro: on to its target, a soft end, and back to a new target on the other side.
  class Drift {
   public:
    Drift() = default;
    // By whole numbers from `low` to `high`, so much in each frame.
    Drift(double low, double high, double step);
    double next();

   private:
    double low_ = 0;
    double high_ = 0;
    double step_ = 0;
    double target_ = 0;
    double way_ = 0;
    double speed_ = 0;
  };

  Drift x_;
  Drift y_;
  // In degrees.
  Drift rotation_;
  stage::Matrix matrix_;
};

}  // namespace launcher
