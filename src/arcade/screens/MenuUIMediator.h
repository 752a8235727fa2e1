#pragma once

#include "arcade/screens/ArcadeMediator.h"

namespace arcade {

// Turns the buttons of the menu bar into wishes for screens.
class MenuUIMediator : public ArcadeMediator {
 public:
  static constexpr const char* NAME = "MenuUIMediator";

  explicit MenuUIMediator(common::QMView* view, std::string mediatorName = NAME);

  void onRegister() override;
};

}  // namespace arcade
