#pragma once

#include "launcher/menu/lists/SpellingNodeMenuView.h"

namespace launcher {

// All spelling lists of one group.
class SpellingNodeViewAllMenuView : public SpellingNodeMenuView {
 public:
  using SpellingNodeMenuView::SpellingNodeMenuView;

 protected:
  void populateView() override;
};

}  // namespace launcher
