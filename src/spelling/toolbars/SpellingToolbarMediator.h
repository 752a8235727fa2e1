#pragma once

#include "common/frame/QMMediator.h"
#include "spelling/toolbars/SpellingToolbarView.h"

namespace spelling {

// Tells the exercise what is pressed on its toolbar, and the toolbar how the exercise goes.
class SpellingToolbarMediator : public common::QMMediator {
 public:
  explicit SpellingToolbarMediator(SpellingToolbarView* toolbar);

  void onRegister() override;

 private:
  SpellingToolbarView* bar() const { return view<SpellingToolbarView>(); }
  void leave();
};

}  // namespace spelling
