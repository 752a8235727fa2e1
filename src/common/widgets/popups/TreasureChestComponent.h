#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// An open chest with treasure falling into it, behind its front and before its back.
class TreasureChestComponent : public AnimatedSpriteComponent {
 public:
  // Names of the sequences in the ripper.
  static constexpr const char* TREASURE_CHEST_FRONT = "TreasureChestFront";
  static constexpr const char* TREASURE_CHEST_BACK = "TreasureChestBack";
  static constexpr const char* TREASURE = "Treasure";

  void setupTreasureChest(SpriteRipper* spriteRipper, const stage::Point& pos);
  void moveLoop() override;
  void clearComponentData() override;

 private:
  // The holder turns about the middle of its treasure.
  struct Falling {
    stage::Ref<stage::Container> holder;
    stage::Ref<AnimatedSpriteComponent> treasure;
  };

  void createTreasure();
  void startFall(const Falling& falling, double y);

  stage::Ref<AnimatedSpriteComponent> treasureChestFront_;
  std::vector<Falling> treasureArray_;
};

}  // namespace common
