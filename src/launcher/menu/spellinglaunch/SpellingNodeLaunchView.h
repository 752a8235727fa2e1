#pragma once

#include <array>

#include "common/widgets/text/FteTextComponent.h"
#include "launcher/menu/NodeMenuView.h"

namespace launcher {

// The popup that offers the games of a spelling list, in up to four groups behind tabs. The menu's screen
// opens and closes it; the chosen group is kept in FreeLearningMenuVO.
class SpellingNodeLaunchView : public NodeMenuView {
 public:
  // Plain, at the popup itself: its cross was clicked.
  static constexpr const char* QUIT_SPELLING_LAUNCH_POPUP = "QuitSpellingLaunchPopup";
  static constexpr const char* SPELLING_CLOSE_BTN_NAME = "SpellingNodeLaunchView.SpellingCloseBtnName";

  // `startIndex` is the group that is shown first.
  SpellingNodeLaunchView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper,
                         int startIndex = 0);

  static void rip(common::SpriteRipper& spriteRipper);

 protected:
  void buildViewTemplate() override;
  void populateView() override;

 private:
  static constexpr int GROUPS = 4;

  // A still picture, to be clicked.
  stage::Ref<common::AnimatedSpriteComponent> createStillButton(const char* spriteName, double x, double y);
  // One line, with dots for what doesn't fit.
  void createTitle(const std::string& title, double fontSize, const stage::Point& place);
  void switchTo(int index);
  void showGroup(int index);
  void onQuitSpellingLaunchMenu() { dispatchEvent(stage::Event(QUIT_SPELLING_LAUNCH_POPUP)); }

  int index_;
  std::array<stage::Ref<common::AnimatedSpriteComponent>, GROUPS> tabs_;
  std::vector<stage::Ref<common::QMComponent>> scrollPaneAr_;
};

}  // namespace launcher
