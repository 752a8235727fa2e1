#include "arcade/module/ArcadeModuleJunctionMediator.h"

#include "arcade/module/ArcadeModuleFacade.h"
#include "arcade/records/ArcadeModuleVO.h"
#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"

namespace arcade {

using P = common::PipeAwareModuleConsts;

ArcadeModuleJunctionMediator::ArcadeModuleJunctionMediator(std::string junctionMediatorName)
    : QMModuleJunctionMediator(std::move(junctionMediatorName),
                               {P::S2M_ARCADE_MODULE_SEND_STARTUP_DATA,
                                ArcadeModuleFacade::STARTUP_DATA_RECEIVED, P::M2S_EXIT_AN_ARCADE_MODULE}) {}

void ArcadeModuleJunctionMediator::exitModule() {
  ArcadeSecretCodeVO::getInstance().clearVO();
  ArcadeModuleVO::getInstance().resetVO();
  QMModuleJunctionMediator::exitModule();
}

}  // namespace arcade
