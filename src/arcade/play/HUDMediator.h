#pragma once

#include "arcade/module/ArcadeModuleFacade.h"
#include "arcade/play/HUDShell.h"
#include "common/core/QMMediator.h"

namespace arcade {

// Hands a game's values to its HUD.
class HUDMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "HUDMediator";

  explicit HUDMediator(common::QMView* view) : QMMediator(NAME, view) {
    on(ArcadeModuleFacade::UPDATE_HUD,
       [this](const stage::Value& values) { this->view<HUDShell>()->update(values); });
  }

  void onRegister() override {
    QMMediator::onRegister();
    view<HUDShell>()->setup();
    sendNotification(ArcadeModuleFacade::HUD_MEDIATOR_REGISTERED);
  }
};

}  // namespace arcade
