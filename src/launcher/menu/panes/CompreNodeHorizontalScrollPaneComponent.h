/*
 * Shows comprehension exercises in one scrolling row, by supplying the tiles that the base adds
 * while it fills the row.
 */
#pragma once

#include "launcher/menu/panes/NodeHorizontalScrollPaneComponent.h"
#include "launcher/menu/tiles/CompreExerciseNodeGraphic.h"

namespace launcher {

// A group of comprehension exercises.
class CompreNodeHorizontalScrollPaneComponent : public NodeHorizontalScrollPaneComponent {
 public:
  CompreNodeHorizontalScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode)
      : NodeHorizontalScrollPaneComponent(spriteRipper, menuNode,
                                          {.maskHeight = ExerciseTile::HEIGHT, .margin = 10}) {}

 protected:
  // The tile starts with the title alone and is then given the child to wait for. No view-all tile
  // is requested, so all children are shown.
  stage::Ref<common::QMComponent> createNodeGraphic(DataMenuNode& child) override {
    const auto tile = stage::make<CompreExerciseNodeGraphic>(pictures(), child.title());
    tile->waitForDataOf(child);
    return tile;
  }
};

}  // namespace launcher
