#pragma once

#include "arcade/screens/ArcadeMenuShell.h"
#include "common/tools/consts/ViewNamesConsts.h"

namespace arcade {

// Base of a game's main menu. The menu bar stands on its box; a game adds a picture.
class MainMenuShell : public ArcadeMenuShell {
 public:
  MainMenuShell() : ArcadeMenuShell(ContentBox::SMALL) {}

  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_MAIN_MENU_VIEW; }
};

}  // namespace arcade
