#pragma once

#include "common/frame/QMModuleJunctionMediator.h"
#include "common/frame/QMModuleMediator.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "minigames/module/MinigameModule.h"
#include "minigames/module/MinigameModuleFacade.h"
#include "minigames/module/MinigameModuleVO.h"
#include "minigames/shell/MinigameShell.h"

namespace minigames {

// The module's end of the pipes.
class MinigameModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  static constexpr const char* NAME = "MinigameModuleJunctionMediator";

  MinigameModuleJunctionMediator()
      : QMModuleJunctionMediator(
            NAME, {P::S2M_MINIGAME_MODULE_SEND_STARTUP_DATA, MinigameModuleFacade::STARTUP_DATA_RECEIVED,
                   P::M2S_EXIT_MINIGAME_MODULE}) {}

 private:
  using P = common::PipeAwareModuleConsts;
};

// Stands for the screen of any minigame. Who can't have the award saved leaves too.
class MinigameMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "MinigameMediator";

  explicit MinigameMediator(const stage::Ref<common::QMView>& minigame) : QMMediator(NAME, minigame) {
    relay(MinigameShell::EXIT_MINIGAME, MinigameModuleFacade::EXIT_MODULE);
  }

 protected:
  void handleAccomplishmentDataSendError() override { sendNotification(MinigameModuleFacade::EXIT_MODULE); }
};

class MinigameModuleMediator : public common::QMModuleMediator {
 public:
  static constexpr const char* NAME = "MinigameModuleMediator";

  explicit MinigameModuleMediator(const stage::Ref<MinigameModule>& module)
      : QMModuleMediator(NAME, module, MinigameModuleFacade::STARTUP_DATA_RECEIVED) {}

 protected:
  void onStartupDataReceived(const stage::Value& gameId) override {
    MinigameModuleVO::getInstance().populateVO(gameId.toInteger());
    QMModuleMediator::onStartupDataReceived(gameId);
  }
  void onRegisterCurViewMediator() override {
    replaceMediator(stage::make<MinigameMediator>(lobby()->curView()));
  }
};

}  // namespace minigames
