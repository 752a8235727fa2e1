#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"
#include "launcher/menu/nodes/Places.h"

namespace launcher {

// The award that the student has earned; until it is known, that nothing was tried yet.
class TrophyComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* TROPHY_NAME = "TrophyComponent.TrophyName";

  TrophyComponent() { isAnimated = false; }

  void setupTrophyComponent(common::SpriteRipper* spriteRipper);
  // In percent.
  void chooseAward(double passRate, double accuracy);
  // Chooses as soon as the node has its scores, by the student's own pass rate.
  void waitForScoresOf(DataMenuNode& node);

 private:
  void showAward(const DataMenuNode& node);
};

}  // namespace launcher
