#pragma once

#include "arcade/screens/ArcadeMenuMediator.h"

namespace arcade {

class InstructionsMediator : public ArcadeMenuMediator {
 public:
  static constexpr const char* NAME = "InstructionsMediator";

  explicit InstructionsMediator(common::QMView* view)
      : ArcadeMenuMediator(NAME, view, ArcadeModuleFacade::MENU_UI_LOCK_INSTRUCTIONS_BTN) {}
};

}  // namespace arcade
