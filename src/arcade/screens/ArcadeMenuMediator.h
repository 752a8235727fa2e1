#pragma once

#include "arcade/screens/ArcadeMediator.h"

namespace arcade {

// Base of the mediators of menu screens. Back leads to the main menu.
class ArcadeMenuMediator : public ArcadeMediator {
 public:
  // The bar over the screen locks the button that leads here; the notification says which.
  ArcadeMenuMediator(std::string mediatorName, const stage::Ref<common::QMView>& view,
                     const char* lockOfOwnBtn = nullptr)
      : ArcadeMediator(std::move(mediatorName), view) {
    if (lockOfOwnBtn)
      on(ArcadeModuleFacade::MENU_UI_MEDIATOR_REGISTERED,
         [this, lockOfOwnBtn] { sendNotification(lockOfOwnBtn); });
    on(ArcadeModuleFacade::MENU_UI_BACK_BTN_CLICKED, [this] { handleMenuBackBtnClicked(); });
  }

 protected:
  virtual void handleMenuBackBtnClicked() { sendNotification(ArcadeModuleFacade::LOAD_MAIN_MENU_VIEW); }
};

}  // namespace arcade
