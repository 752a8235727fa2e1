#include "blockstack/module/BlockStackModuleFacade.h"

#include "blockstack/module/BlockStackModule.h"
#include "blockstack/module/BlockStackModuleJunctionMediator.h"
#include "blockstack/module/BlockStackModuleMediator.h"
#include "common/frame/commands/StartupCommand.h"

namespace blockstack {

using BlockStackModuleStartupCommand =
    common::StartupCommand<BlockStackModule, BlockStackModuleJunctionMediator, BlockStackModuleMediator>;

void BlockStackModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerCommand<BlockStackModuleStartupCommand>(STARTUP);
}

}  // namespace blockstack
