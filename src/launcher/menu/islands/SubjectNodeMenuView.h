#pragma once

#include "launcher/menu/islands/FloatingIslandMenuView.h"

namespace launcher {

// The subjects of a year. Which of them appear depends on the year, and on the folders that the server has
// sent for it.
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
    bool (*isInThisYear)(std::string_view yearTitle);
  };
  static const Subject SUBJECTS[];

  stage::Value findTag(const Subject& subject) const;

  // Of each island
  struct Choice {
    const char* menu;
    stage::Value tag;
  };
  std::vector<Choice> choices_;
};

}  // namespace launcher
