#pragma once

#include "common/widgets/menus/HorizontalGestureMenu.h"
#include "common/widgets/menus/VerticalGestureMenu.h"
#include "launcher/menu/panes/NodeScrollPaneComponent.h"

namespace launcher {

// All children of a folder, so many to a row.
class NodeGridScrollPaneComponent : public NodeScrollPaneComponent {
 protected:
  // The height is that of the whole pane, in design units.
  NodeGridScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode,
                              const Layout& layout, int maxItems, double height)
      : NodeScrollPaneComponent(spriteRipper, menuNode, layout), maxItems_(maxItems), height_(height) {}

  void buildViewTemplate() override;
  void populateView() override;

 private:
  stage::Ref<common::HorizontalGestureMenu> createNewHorizontalScroller();

  int maxItems_;
  double height_;
  stage::Ref<common::VerticalGestureMenu> verticalScroll_;
};

}  // namespace launcher
