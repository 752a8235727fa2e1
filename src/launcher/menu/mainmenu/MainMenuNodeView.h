#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "launcher/menu/PlanetComponent.h"
#include "launcher/menu/mainmenu/MainMenuNodeScrollPaneComponent.h"

namespace launcher {

// The main menu: the planet springs up, and a scroll unrolls that holds the tiles of all places. It closes
// the same way back.
class MainMenuNodeView : public NodeMenuView {
 public:
  static constexpr const char* BACKGROUND = "MainMenuNodeView.BackgroundName";

  // Plain. Every ten seconds until the student touches the tiles, and then once.
  static constexpr const char* EVENT_INACTIVITY = "EVENT_INACTIVITY";
  static constexpr const char* EVENT_ACTIVITY = "EVENT_ACTIVITY";

  MainMenuNodeView(const stage::Ref<NoDataMenuNode>& root, common::SpriteRipper* spriteRipper)
      : NodeMenuView(root, spriteRipper) {}

  void enableMe() override;
  void disableMe() override;
  void closeView() override;

  static void rip(common::SpriteRipper& spriteRipper);

 protected:
  void buildViewTemplate() override;
  // The tiles fill themselves.
  void populateView() override {}

 private:
  void createPlanet();
  void open();
  void unrollScroll();
  void createTiles();
  void onScrollOpen();
  void createTasksButton();
  void createTasksBadge(int incompleteTaskCount);
  void watchForActivity();
  void onActivity();
  void onTasksClick();

  stage::Ref<PlanetComponent> planet_;
  stage::Ref<common::AnimatedSpriteComponent> leftEnd_;
  stage::Ref<common::AnimatedSpriteComponent> rightEnd_;
  // Through it the inside of the scroll is seen.
  stage::Ref<stage::Container> window_;
  stage::Ref<stage::Tween> windowTween_;
  stage::Ref<MainMenuNodeScrollPaneComponent> scrollPane_;
  stage::Ref<common::ButtonComponent> tasksButton_;
  stage::Ref<common::QMTimer> inactivityTimer_;
  bool isClosing_ = false;
};

}  // namespace launcher
