#pragma once

#include "arcade/screens/ArcadeMenuMediator.h"

namespace arcade {

class LevelSelectMediator : public ArcadeMenuMediator {
 public:
  static constexpr const char* NAME = "LevelSelectMediator";

  explicit LevelSelectMediator(common::QMView* view)
      : ArcadeMenuMediator(NAME, view, ArcadeModuleFacade::MENU_UI_LOCK_LEVEL_SELECT_BTN) {}
};

}  // namespace arcade
