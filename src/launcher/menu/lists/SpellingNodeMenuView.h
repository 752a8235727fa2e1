#pragma once

#include "launcher/menu/MultiNodeMenuView.h"

namespace launcher {

// The spelling lists of a year, group by group.
class SpellingNodeMenuView : public MultiNodeMenuView {
 public:
  static constexpr const char* SPELLING_BACKGROUND_NAME = "SpellingBackgroundName";
  static constexpr const char* SPELLING_TITLE_PANEL = "SpellingTitlePanelName";
  static constexpr const char* SPELLING_TITLE_TEXT = "SpellingTitleTextName";

  SpellingNodeMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper)
      : MultiNodeMenuView(node, spriteRipper, SPELLING_BACKGROUND_NAME, 30) {}

 protected:
  void buildViewTemplate() override;
  stage::Ref<NodeHorizontalScrollPaneComponent> createPane(DataMenuNode& folder) override;
};

}  // namespace launcher
