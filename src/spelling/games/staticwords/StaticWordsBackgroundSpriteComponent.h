#pragma once

#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace spelling {

// A picture that moves slowly to the left without end. It is at least as wide as the screen, and its sides
// join.
class StaticWordsBackgroundSpriteComponent : public common::StaticSpriteComponent {
 public:
  // Design units a frame
  static constexpr double DEFAULT_X_VELOCITY = 1;

  StaticWordsBackgroundSpriteComponent() { isAnimated = true; }

  void setupBackgroundSpriteComponent(common::SpriteRipper* spriteRipper, std::string_view frameName);
  void animateMe() override;

 private:
  double scaledXVelocity_ = 1;
};

}  // namespace spelling
