#pragma once

#include "launcher/menu/NodeMenuView.h"

namespace launcher {

// Base of the panes that show the children of a folder as tiles, below a header. A pane asks for the folder's
// data itself, and makes the tiles once, when it is there. Its gesture menus report the taps on them.
class NodeScrollPaneComponent : public NodeMenuView {
 public:
  // Sizes are in design units.
  struct Layout {
    // Of a row of tiles; its end shows that there are more.
    double maskWidth = 870;
    double maskHeight = 140;
    double margin = 5;
    // Above the tiles, for what stands out there.
    double headroom = 0;
    // Those of the folder, above the tiles.
    bool showTitle = true;
    bool showProgress = true;
  };

 protected:
  NodeScrollPaneComponent(common::SpriteRipper* spriteRipper, DataMenuNode& menuNode, const Layout& layout)
      : NodeMenuView(&menuNode, spriteRipper), layout_(layout) {}

  void buildViewTemplate() override;

  // The tile of one child, with all that it waits for.
  virtual stage::Ref<common::QMComponent> createNodeGraphic(DataMenuNode& child) = 0;

  const Layout& layout() const { return layout_; }
  // Where the tiles begin, in stage pixels.
  double rowY() const;

 private:
  void createTitle();
  void createProgress();

  Layout layout_;
};

}  // namespace launcher
