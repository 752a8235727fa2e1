#include "main/modules/Rows.h"
#include "shop/module/ShopModule.h"
#include "shop/module/ShopModuleVO.h"

namespace app {

Row shop() {
  using ::shop::ShopModule;
  return {.lobbyName = ShopModule::NAME,
          .create = create<ShopModule>,
          .loadNotification = F::LOAD_SHOP_MODULE,
          .startMessage = P::S2M_SEND_SHOP_STARTUP_DATA,
          .exits = {{P::M2S_EXIT_SHOP_MODULE, F::LOAD_FREE_LEARNING_MENU}},
          .reset = [] { ::shop::ShopModuleVO::getInstance().resetVO(); }};
}

}  // namespace app
