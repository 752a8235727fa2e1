#pragma once

#include "arcade/records/ArcadeModuleVO.h"
#include "arcade/screens/ArcadeMenuMediator.h"

namespace arcade {

// Asks for what the game keeps of the student. Back leaves the game.
class MainMenuMediator : public ArcadeMenuMediator {
 public:
  static constexpr const char* NAME = "MainMenuMediator";

  explicit MainMenuMediator(common::QMView* view) : ArcadeMenuMediator(NAME, view) {}

  void onRegister() override {
    ArcadeMenuMediator::onRegister();
    sendNotification(ArcadeModuleFacade::REQUEST_USER_DATA, ArcadeModuleVO::getInstance().userDataStoreKey());
  }

 protected:
  void handleMenuBackBtnClicked() override { sendNotification(ArcadeModuleFacade::EXIT_MODULE); }
};

}  // namespace arcade
