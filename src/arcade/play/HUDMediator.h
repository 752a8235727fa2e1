#pragma once

#include "arcade/play/HUDShell.h"
#include "arcade/screens/ArcadeMediator.h"

namespace arcade {

// Hands a game's values to its HUD.
class HUDMediator : public ArcadeMediator {
 public:
  static constexpr const char* NAME = "HUDMediator";

  explicit HUDMediator(common::QMView* view) : ArcadeMediator(NAME, view) {
    on(ArcadeModuleFacade::UPDATE_HUD,
       [this](const stage::Value& values) { this->view<HUDShell>()->update(values); });
  }

  void onRegister() override {
    ArcadeMediator::onRegister();
    sendNotification(ArcadeModuleFacade::HUD_MEDIATOR_REGISTERED);
  }
};

}  // namespace arcade
