#pragma once

#include "common/widgets/menus/HorizontalGestureMenu.h"
#include "launcher/menu/panes/NodeScrollPaneComponent.h"

namespace launcher {

// The children of a folder in one row, with page dots below it when the row is long.
class NodeHorizontalScrollPaneComponent : public NodeScrollPaneComponent {
 public:
  static constexpr const char* VIEW_ALL_PANEL_NAME = "ViewAllPanelName";
  // Of a row that can end in a tile which leads to all children.
  static constexpr int MAX_ITEMS = 12;

  // Known before the tiles have come. The dots stand below it.
  double width() const override { return layout().maskWidth * scaleAmount(); }
  double height() const override { return rowY() + layout().maskHeight * scaleAmount(); }

 protected:
  // With `showViewAll`, a row that would be longer than MAX_ITEMS ends in that tile.
  NodeHorizontalScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode,
                                    const Layout& layout, bool showViewAll = false)
      : NodeScrollPaneComponent(spriteRipper, menuNode, layout), showViewAll_(showViewAll) {}

  void buildViewTemplate() override;
  void populateView() override;

 private:
  stage::Ref<common::QMComponent> createViewAllNodeGraphic();
  void createPagination();

  bool showViewAll_;
  stage::Ref<common::HorizontalGestureMenu> scrollPane_;
};

}  // namespace launcher
