#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// The curling corner of a page that can be turned.
class PageFlipBtnComponent : public AnimatedSpriteComponent {
 public:
  void setupComponent(SpriteRipper* spriteRipper, std::string_view sequenceName) {
    setupAnimatedSpriteComponent(spriteRipper, sequenceName);
    setFrameSkip(FRAME_SKIP_8);
  }

  void play() { setStateFunc({this, &PageFlipBtnComponent::defaultStateFunc}); }
  // It lies still on its first picture.
  void reset() { setStateFunc({this, &PageFlipBtnComponent::setCurAnimFrameToFirstFrame}); }

  // One that is not shown still hears the pointer.
  void show(bool shown) {
    setOpacity(shown ? 1 : 0);
    setHandCursor(shown);
  }
};

}  // namespace common
