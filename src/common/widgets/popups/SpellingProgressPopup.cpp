#include "common/widgets/popups/SpellingProgressPopup.h"

#include "common/widgets/popups/TreasureChestComponent.h"

namespace common {

void SpellingProgressPopup::createComponents() {
  ExerciseProgressPopupShell::createComponents();
  constexpr double TREASURE_SIZE = 0.4;
  spriteRipper->ripMovieClip(art("SpellingProgressTreasureChestFront"),
                             TreasureChestComponent::TREASURE_CHEST_FRONT);
  spriteRipper->ripMovieClip(art("SpellingProgressTreasureChestBack"),
                             TreasureChestComponent::TREASURE_CHEST_BACK);
  spriteRipper->ripMovieClip(art("SpellingProgressTreasure"), TreasureChestComponent::TREASURE, TREASURE_SIZE,
                             TREASURE_SIZE);
  const auto chest = stage::make<TreasureChestComponent>();
  chest->setupTreasureChest(spriteRipper, placeOnGround(300, 55));
  addComponent(chest);
}

}  // namespace common
