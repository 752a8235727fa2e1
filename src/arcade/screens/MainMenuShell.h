#pragma once

#include "arcade/screens/ArcadeMenuShell.h"
#include "common/tools/consts/ViewNamesConsts.h"

namespace arcade {

// A game's main menu: its picture, and a box for the menu bar.
class MainMenuShell : public ArcadeMenuShell {
 public:
  MainMenuShell() : ArcadeMenuShell(ContentBox::SMALL) {}

  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_MAIN_MENU_VIEW; }

 protected:
  void createComponents() override {
    const ArcadeGame::Image& image = game().mainMenuImage;
    if (image.title) createStaticSprite(image.title, art(image.libraryClass), image.x, image.y);
  }
};

}  // namespace arcade
