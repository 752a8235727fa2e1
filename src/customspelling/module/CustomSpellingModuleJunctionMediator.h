#pragma once

#include "common/frame/QMModuleJunctionMediator.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "customspelling/module/CustomSpellingModuleFacade.h"

namespace customspelling {

// The module's end of the pipes.
class CustomSpellingModuleJunctionMediator : public common::QMModuleJunctionMediator {
 public:
  static constexpr const char* NAME = "CustomSpellingModuleJunctionMediator";

  CustomSpellingModuleJunctionMediator()
      : QMModuleJunctionMediator(NAME, {common::PipeAwareModuleConsts::S2M_SEND_CUSTOM_SPELLING_STARTUP_DATA,
                                        CustomSpellingModuleFacade::STARTUP_DATA_RECEIVED,
                                        common::PipeAwareModuleConsts::M2S_EXIT_CUSTOM_SPELLING_MODULE}) {
    on(CustomSpellingModuleFacade::LAUNCH_CUSTOM_SPELLING_GAME, [this](const stage::Value& game) {
      sendMessageToShell(common::PipeAwareModuleConsts::M2S_LAUNCH_CUSTOM_SPELLING_GAME, game);
    });
  }
};

}  // namespace customspelling
