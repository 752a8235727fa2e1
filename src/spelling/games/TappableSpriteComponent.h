#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace spelling {

// Base of the pieces that a child taps. Locked, a piece takes no taps.
class TappableSpriteComponent : public common::AnimatedSpriteComponent {
 public:
  void enableMe() override;
  void disableMe() override;
  void lockMe() override;
  void unlockMe() override;

 protected:
  virtual void onTap() = 0;

 private:
  void showHand() { setHandCursor(enabled() && !locked()); }
  void onPress();
};

}  // namespace spelling
