#include "launcher/menu/lists/SpellingNodeViewAllMenuView.h"

#include "common/tools/consts/LayoutConsts.h"
#include "launcher/menu/panes/SpellingNodeGridScrollPaneComponent.h"

namespace launcher {

namespace {

constexpr int TILES_IN_A_ROW = 4;

}  // namespace

void SpellingNodeViewAllMenuView::populateView() {
  const auto scroller = stage::make<SpellingNodeGridScrollPaneComponent>(
      pictures(), *node(), TILES_IN_A_ROW, common::LayoutConsts::DEFAULT_Y_RES - LIST.y);
  scroller->setPosition(translatePoint(LIST.x, LIST.y, false));
  addComponent(scroller);
}

}  // namespace launcher
