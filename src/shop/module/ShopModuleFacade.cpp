#include "shop/module/ShopModuleFacade.h"

#include "shop/module/ShopModuleController.h"
#include "shop/module/ShopModuleJunctionMediator.h"
#include "shop/module/ShopModuleMediator.h"

namespace shop {

void ShopModuleFacade::initializeController() {
  QMModuleFacade::initializeController();
  registerStartup<ShopModule, ShopModuleJunctionMediator, ShopModuleMediator>(STARTUP);
  for (const char* request : {LOAD_MERCHANDISE_INFO, PURCHASE_ITEM, SAVE_AVATAR_APPEARANCE})
    registerCommand<ShopModuleController>(request);
}

}  // namespace shop
