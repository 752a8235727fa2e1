#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace prizewheel {

// The wheel of sixteen segments. It turns about its hub, fast and then ever more slowly, and tells of the
// spokes that pass its top.
class WheelComponent : public common::StaticSpriteComponent {
 public:
  static constexpr const char* SPIN_FINSHED = "SpinFinished";
  static constexpr const char* SPOKE_HIT = "SpokeHit";
  // In seconds.
  static constexpr double SPIN_DURATION = 10;

  void setupPrizeWheel(common::SpriteRipper* spriteRipper, std::string_view spriteName);
  // Comes to rest with the segment, 1 to 16, at the top.
  void spinTo(int segment);

 protected:
  void defaultTweenComplete(stage::Tween&) override;

 private:
  void watchSpokes();

  double resetAmount_ = 0;
  bool resetsSpoke_ = false;
};

}  // namespace prizewheel
