/*
 * Gives a menu of several nodes its spelling look: the title panel and text join the base
 * template, and each folder gets a pane made for spelling.
 */
#include "learningmenu/menuviews/lists/SpellingNodeMenuView.h"

#include "learningmenu/menuviews/panes/SpellingNodeHorizontalScrollPaneComponent.h"

namespace launcher {

void SpellingNodeMenuView::buildViewTemplate() {
  MultiNodeMenuView::buildViewTemplate();
  createSprite(SPELLING_TITLE_PANEL, {232, 76});
  createSprite(SPELLING_TITLE_TEXT, {352, 88});
}

stage::Ref<NodeHorizontalScrollPaneComponent> SpellingNodeMenuView::createPane(DataMenuNode& folder) {
  return stage::make<SpellingNodeHorizontalScrollPaneComponent>(spriteRipper(), folder);
}

}  // namespace launcher
