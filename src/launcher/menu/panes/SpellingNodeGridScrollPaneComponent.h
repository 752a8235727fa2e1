/*
 * Sets up a grid whose tiles are spelling folders or lists. The mask is exactly four tiles wide,
 * 836 instead of the default 870, so no rim of a fifth tile shows, and the headroom keeps the list
 * button, which rises above its tile, inside the pane.
 */
#pragma once

#include "launcher/menu/panes/NodeGridScrollPaneComponent.h"
#include "launcher/menu/tiles/SpellingFolderNodeGraphic.h"

namespace launcher {

// All spelling lists of a group, without its progress.
class SpellingNodeGridScrollPaneComponent : public NodeGridScrollPaneComponent {
 public:
  SpellingNodeGridScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode,
                                      int maxItems, double height)
      : NodeGridScrollPaneComponent(spriteRipper, menuNode,
                                    {.maskWidth = SpellingFolderNodeGraphic::ROW_WIDTH,
                                     .headroom = SpellingFolderNodeGraphic::HEADROOM,
                                     .showProgress = false},
                                    maxItems, height) {}

 protected:
  // The tile registers for its scores in its own constructor, so there is nothing more to wait
  // for.
  stage::Ref<common::QMComponent> createNodeGraphic(DataMenuNode& child) override {
    return stage::make<SpellingFolderNodeGraphic>(pictures(), child);
  }
};

}  // namespace launcher
