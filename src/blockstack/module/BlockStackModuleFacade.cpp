#include "blockstack/module/BlockStackModuleFacade.h"

#include "blockstack/module/BlockStackMediators.h"

namespace blockstack {

void BlockStackModuleFacade::initializeController() {
  ArcadeModuleFacade::initializeController();
  registerStartup<BlockStackModule, BlockStackModuleJunctionMediator, BlockStackModuleMediator>(STARTUP);
}

}  // namespace blockstack
