#pragma once

#include "app1/launcher/view/components/menus/components/learningmenu/menuviews/lists/SpellingNodeMenuView.h"

namespace launcher {

// All spelling lists of one group.
class SpellingNodeViewAllMenuView : public SpellingNodeMenuView {
 public:
  using SpellingNodeMenuView::SpellingNodeMenuView;

 protected:
  void populateView() override;
};

}  // namespace launcher
