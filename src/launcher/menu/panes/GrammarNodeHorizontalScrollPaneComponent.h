/*
 * Shows grammar or writing exercises in one scrolling row, giving each tile its own title but the
 * same thumbnail name.
 */
#pragma once

#include "launcher/menu/panes/NodeHorizontalScrollPaneComponent.h"
#include "launcher/menu/tiles/GrammarExerciseNodeGraphic.h"

namespace launcher {

// A group of exercises of grammar or writing, all with the same picture.
class GrammarNodeHorizontalScrollPaneComponent : public NodeHorizontalScrollPaneComponent {
 public:
  GrammarNodeHorizontalScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode,
                                           std::string_view thumbnail)
      : NodeHorizontalScrollPaneComponent(spriteRipper, menuNode,
                                          {.maskHeight = ExerciseTile::HEIGHT, .margin = 10}),
        thumbnail_(thumbnail) {}

 protected:
  stage::Ref<common::QMComponent> createNodeGraphic(DataMenuNode& child) override {
    const auto tile = stage::make<GrammarExerciseNodeGraphic>(pictures(), child.title(), thumbnail_);
    tile->waitForDataOf(child);
    return tile;
  }

 private:
  // A copy of the text behind the constructor's string_view, because the tiles are made after the
  // constructor has returned and that text may be gone by then.
  std::string thumbnail_;
};

}  // namespace launcher
