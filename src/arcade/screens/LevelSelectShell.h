#pragma once

#include "arcade/screens/ArcadeMenuShell.h"
#include "common/tools/consts/ViewNamesConsts.h"

namespace arcade {

// Base of the screen on which a level is chosen.
class LevelSelectShell : public ArcadeMenuShell {
 public:
  std::string_view viewName() const override { return common::ViewNamesConsts::ARCADE_LEVEL_SELECT_VIEW; }

 protected:
  void createComponents() override { createTitle("Level Select"); }
};

}  // namespace arcade
