#pragma once

#include "common/widgets/menus/CurvedHorizontalGestureMenu.h"
#include "launcher/menu/NodeMenuView.h"

namespace launcher {

// The tiles in the main menu's scroll: the places that the app has, then the year levels. It asks for the
// year levels itself; its gesture menu reports the taps, with the tile's node as tag.
class MainMenuNodeScrollPaneComponent : public NodeMenuView {
 public:
  // Sizes in design units
  MainMenuNodeScrollPaneComponent(const stage::Ref<NoDataMenuNode>& root, common::SpriteRipper* spriteRipper,
                                  double maskWidth, double maskHeight, double margin);

  // The pictures of the places; those of the years are YearLevelTiles'.
  static void rip(common::SpriteRipper& spriteRipper);

 protected:
  void buildViewTemplate() override;
  void populateView() override;

 private:
  void addShopTile();
  stage::Ref<common::AnimatedSpriteComponent> addTile(const char* sequenceName,
                                                      const stage::Ref<NoDataMenuNode>& node);
  void addNewFlag(common::QMComponent& tile);

  stage::Point middle_;
  stage::Ref<common::CurvedHorizontalGestureMenu> scrollPane_;
};

}  // namespace launcher
