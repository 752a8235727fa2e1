#pragma once

#include "launcher/menu/MultiNodeMenuView.h"
#include "launcher/menu/panes/CompreNodeHorizontalScrollPaneComponent.h"

namespace launcher {

// The comprehension exercises of a year, group by group.
class CompreNodeMenuView : public MultiNodeMenuView {
 public:
  static constexpr const char* COMPRE_BACKGROUND = "CompreNodeMenuView.CompreBackground";

  CompreNodeMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper)
      : MultiNodeMenuView(node, spriteRipper, COMPRE_BACKGROUND, 38) {}

 protected:
  stage::Ref<NodeHorizontalScrollPaneComponent> createPane(DataMenuNode& folder) override {
    return stage::make<CompreNodeHorizontalScrollPaneComponent>(pictures(), folder);
  }
};

}  // namespace launcher
