#pragma once

#include "minigames/breakoutpenguin/PhysSpriteComponent.h"

namespace minigames {

// A block of ice that a single hit removes.
class BlockComponent : public PhysSpriteComponent {
 public:
  static constexpr const char* BLOCK_NAME = "BlockName";

  // The blocks of one row. Sizes and places are in design units.
  struct Row {
    int frame;
    double width;
    double height;
    int points;
    int blocks;
    // The middle of the first one.
    stage::Point first;
  };

  void setupBlockBody(common::SpriteRipper* spriteRipper, stage::Space* space, const Row& row,
                      stage::Point centre, double angle, stage::Tag tag);
  int points() const { return points_; }

 protected:
  void defaultStateFunc() override {}

 private:
  int points_ = 0;
};

}  // namespace minigames
