#pragma once

#include "arcade/screens/ArcadeMediator.h"

namespace arcade {

// Base of the mediators of menu screens. Back leads to the main menu.
class ArcadeMenuMediator : public ArcadeMediator {
 public:
  ArcadeMenuMediator(std::string mediatorName, const stage::Ref<common::QMView>& view)
      : ArcadeMediator(std::move(mediatorName), view) {
    on(ArcadeModuleFacade::MENU_UI_MEDIATOR_REGISTERED, [this] { handleMenuUIRegistered(); });
    on(ArcadeModuleFacade::MENU_UI_BACK_BTN_CLICKED, [this] { handleMenuBackBtnClicked(); });
  }

 protected:
  // The bar over the screen is there; the screen locks its own button.
  virtual void handleMenuUIRegistered() {}
  virtual void handleMenuBackBtnClicked() { sendNotification(ArcadeModuleFacade::LOAD_MAIN_MENU_VIEW); }
};

}  // namespace arcade
