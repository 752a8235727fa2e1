#pragma once

#include "common/widgets/menus/VerticalGestureMenu.h"
#include "launcher/menu/NodeMenuView.h"
#include "launcher/menu/panes/NodeHorizontalScrollPaneComponent.h"

namespace launcher {

// Base of the views that list a subject: one pane below the other, each for a folder, and above them how much
// of the subject is done.
class MultiNodeMenuView : public NodeMenuView {
 protected:
  // Where the panes stand, in design units. They end at the edge of the board.
  static constexpr stage::Rectangle LIST = {90, 340, NodeScrollPaneComponent::Layout().maskWidth, 450};

  // The background is a frame of the ripper. `menuSpacing` is the room between the panes, in design units.
  MultiNodeMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper,
                    std::string_view background, double menuSpacing)
      : NodeMenuView(node, spriteRipper), background_(background), menuSpacing_(menuSpacing) {}

  void buildViewTemplate() override;
  void populateView() override;

  virtual stage::Ref<NodeHorizontalScrollPaneComponent> createPane(DataMenuNode& folder) = 0;

 private:
  // They tell of the panes that don't fit.
  void createDots();

  std::string background_;
  double menuSpacing_;
  stage::Ref<common::VerticalGestureMenu> verticalScroll_;
};

}  // namespace launcher
