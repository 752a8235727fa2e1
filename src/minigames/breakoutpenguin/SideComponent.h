#pragma once

#include "minigames/breakoutpenguin/PhysSpriteComponent.h"

namespace minigames {

// A piece of ice at a side of the screen, off which the ball bounces too.
class SideComponent : public PhysSpriteComponent {
 public:
  // The place is that of its upper left corner.
  void createSideBody(common::SpriteRipper* spriteRipper, stage::Space* space, stage::Point place);

 protected:
  SideComponent(const char* sideName, std::vector<stage::Point> outline)
      : sideName_(sideName), outline_(std::move(outline)) {}

 private:
  const char* sideName_;
  // In design units.
  std::vector<stage::Point> outline_;
};

class LeftSideComponent : public SideComponent {
 public:
  static constexpr const char* SIDE_NAME = "LeftSideName";

  LeftSideComponent();
};

class RightSideComponent : public SideComponent {
 public:
  static constexpr const char* SIDE_NAME = "RightSideName";

  RightSideComponent();
};

}  // namespace minigames
