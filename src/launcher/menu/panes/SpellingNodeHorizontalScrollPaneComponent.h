/*
 * Sets up a row of spelling tiles that moves sideways. The mask keeps its default width of 870,
 * which is 34 more than four tiles need, so the rim of the next tile hints that there are more.
 */
#pragma once

#include "launcher/menu/panes/NodeHorizontalScrollPaneComponent.h"
#include "launcher/menu/tiles/SpellingFolderNodeGraphic.h"

namespace launcher {

// A group of spelling lists.
class SpellingNodeHorizontalScrollPaneComponent : public NodeHorizontalScrollPaneComponent {
 public:
  SpellingNodeHorizontalScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode)
      : NodeHorizontalScrollPaneComponent(spriteRipper, menuNode,
                                          {.headroom = SpellingFolderNodeGraphic::HEADROOM}, true) {}

 protected:
  stage::Ref<common::QMComponent> createNodeGraphic(DataMenuNode& child) override {
    return stage::make<SpellingFolderNodeGraphic>(pictures(), child);
  }
};

}  // namespace launcher
