/*
 * Sets up a row of game tiles that moves sideways. The mask is as high as one tile, 175, and its
 * width of 842 has room for two tiles of 385 but not for three.
 */
#pragma once

#include "launcher/menu/panes/NodeHorizontalScrollPaneComponent.h"
#include "launcher/menu/spellinglaunch/SpellingExerciseNodeGraphic.h"

namespace launcher {

// A group of a spelling list's games.
class SpellingGameNodeHorizontalScrollPaneComponent : public NodeHorizontalScrollPaneComponent {
 public:
  SpellingGameNodeHorizontalScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode)
      : NodeHorizontalScrollPaneComponent(
            spriteRipper, menuNode, {.maskWidth = 842, .maskHeight = ExerciseTile::HEIGHT, .margin = 10}) {}

 protected:
  stage::Ref<common::QMComponent> createNodeGraphic(DataMenuNode& child) override {
    return stage::make<SpellingExerciseNodeGraphic>(pictures(), child);
  }
};

}  // namespace launcher
