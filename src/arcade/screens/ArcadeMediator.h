#pragma once

#include "arcade/module/ArcadeModuleFacade.h"
#include "arcade/screens/ArcadeShell.h"
#include "common/frame/QMMediator.h"

namespace arcade {

// Base of the mediators of menu screens and bars: sets its screen up when it is registered.
class ArcadeMediator : public common::QMMediator {
 public:
  ArcadeMediator(std::string mediatorName, const stage::Ref<common::QMView>& view)
      : QMMediator(std::move(mediatorName), view) {
    view->addEventListener(ArcadeShell::BACK_BTN_CLICKED, this, &ArcadeMediator::onBackBtnClicked);
  }

  void onRegister() override {
    QMMediator::onRegister();
    view<ArcadeShell>()->setup();
  }

 protected:
  // Whether the button stands on the screen or on the bar, the mediator of the menu screen decides.
  virtual void onBackBtnClicked() { sendNotification(ArcadeModuleFacade::MENU_UI_BACK_BTN_CLICKED); }
};

}  // namespace arcade
