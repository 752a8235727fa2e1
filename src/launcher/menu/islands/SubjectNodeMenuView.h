#pragma once

#include "launcher/menu/islands/FloatingIslandMenuView.h"

namespace launcher {

// The subjects of a year: those whose folders the server has sent, and the one without a folder in the years
// that it is for.
class SubjectNodeMenuView : public FloatingIslandMenuView {
 public:
  using FloatingIslandMenuView::FloatingIslandMenuView;

  // The pictures of all subjects.
  static void rip(common::SpriteRipper& spriteRipper);

 protected:
  void populateView() override;
  // Sends GestureMenu::EVENT_ITEM_SELECTED, with the subject's name for the menu.
  void onFloatingIslandSelected(int index) override;

 private:
  struct Subject {
    const char* name;
    const char* island;
    const char* label;
  };
  static const Subject SUBJECTS[];

  // None when the year doesn't offer the subject.
  stage::Value findTag(const Subject& subject) const;

  // Of each island
  struct Choice {
    const char* menu;
    stage::Value tag;
  };
  std::vector<Choice> choices_;
};

}  // namespace launcher
