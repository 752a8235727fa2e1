/*
 * Shows the games of one group in a horizontal scroll pane, each child as a
 * SpellingExerciseNodeGraphic.
 */
#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menuviews/panes/NodeHorizontalScrollPaneComponent.h"
#include "app1/launcher/view/components/menus/components/learningmenu/menuviews/spellinglaunch/SpellingExerciseNodeGraphic.h"

namespace launcher {

// A group of a spelling list's games.
class SpellingGameNodeHorizontalScrollPaneComponent : public NodeHorizontalScrollPaneComponent {
 public:
  // The mask is exactly as high as one ExerciseTile, so a change of the tile's height carries over
  // to the pane.
  SpellingGameNodeHorizontalScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode)
      : NodeHorizontalScrollPaneComponent(spriteRipper, menuNode,
                                          {.maskHeight = ExerciseTile::HEIGHT, .margin = 10}) {}

 protected:
  // Draws with the pane's own sprite ripper, the one given to the constructor.
  stage::Ref<common::QMComponent> createNodeGraphic(DataMenuNode& child) override {
    return stage::make<SpellingExerciseNodeGraphic>(spriteRipper(), child);
  }
};

}  // namespace launcher
