#include "shop/module/ShopModuleFacade.h"

#include "common/frame/commands/StartupCommand.h"
#include "shop/module/ShopModuleController.h"
#include "shop/module/ShopModuleJunctionMediator.h"
#include "shop/module/ShopModuleMediator.h"

namespace shop {

using ShopModuleStartupCommand =
    common::StartupCommand<ShopModule, ShopModuleJunctionMediator, ShopModuleMediator>;

void ShopModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerCommand<ShopModuleStartupCommand>(STARTUP);
  for (const char* request : {LOAD_MERCHANDISE_INFO, PURCHASE_ITEM, SAVE_AVATAR_APPEARANCE})
    registerCommand<ShopModuleController>(request);
}

}  // namespace shop
