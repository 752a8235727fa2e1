#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "launcher/menu/nodes/Places.h"

namespace launcher {

// How much of a folder the student has completed. It begins empty and grows.
class AnimatedProgressBar : public common::QMComponent {
 public:
  static constexpr const char* LARGE_BAR = "AnimatedProgressBar.LargeBar";
  static constexpr const char* LARGE_BAR_BG = "AnimatedProgressBar.LargeBarBG";
  static constexpr const char* SMALL_BAR = "AnimatedProgressBar.SmallBar";
  static constexpr const char* SMALL_BAR_BG = "AnimatedProgressBar.SmallBarBG";

  explicit AnimatedProgressBar(common::SpriteRipper* spriteRipper, bool largeBar = false);

  void setPercentage(int percentage) { percentage_ = percentage / 100.0; }
  // Moves the filling to the percentage.
  void go();
  // Does so as soon as the node has its scores.
  void waitForScoresOf(DataMenuNode& node);

 private:
  void showProgress(const DataMenuNode& node);

  double barBGWidth_;
  double percentage_ = 0;
  stage::Ref<common::StaticSpriteComponent> bar_ = stage::make<common::StaticSpriteComponent>();
  stage::Ref<stage::Tween> barTween_;
};

}  // namespace launcher
