#include "launcher/menu/lists/SpellingNodeMenuView.h"

#include "launcher/menu/panes/SpellingNodeHorizontalScrollPaneComponent.h"

namespace launcher {

void SpellingNodeMenuView::buildViewTemplate() {
  MultiNodeMenuView::buildViewTemplate();
  createAnimatedSprite(SPELLING_TITLE_PANEL, {232, 76});
  createAnimatedSprite(SPELLING_TITLE_TEXT, {352, 88});
}

stage::Ref<NodeHorizontalScrollPaneComponent> SpellingNodeMenuView::createPane(DataMenuNode& folder) {
  return stage::make<SpellingNodeHorizontalScrollPaneComponent>(pictures(), folder);
}

}  // namespace launcher
