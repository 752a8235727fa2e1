#pragma once

#include "launcher/menu/tiles/AnimatedProgressBar.h"
#include "launcher/menu/tiles/TrophyComponent.h"

namespace launcher {

// What stands in the headers of lists: how much of the folder is done, and the trophy for it.
class FolderProgressComponent : public common::QMComponent {
 public:
  // In design units, from its corner to the trophy's.
  static constexpr stage::Point TROPHY = {190, 0};

  FolderProgressComponent(common::SpriteRipper* spriteRipper, DataMenuNode& node) {
    const auto bar = stage::make<AnimatedProgressBar>(spriteRipper, true);
    bar->setY(16 * scaleAmount());
    bar->waitForScoresOf(node);
    addComponent(bar);
    const auto trophy = stage::make<TrophyComponent>();
    trophy->setupTrophyComponent(spriteRipper);
    trophy->setPosition(translatePoint(TROPHY.x, TROPHY.y, false));
    trophy->waitForScoresOf(node);
    addComponent(trophy);
  }
};

}  // namespace launcher
