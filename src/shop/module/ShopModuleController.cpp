#include "shop/module/ShopModuleController.h"

#include "shop/module/ShopModuleFacade.h"
#include "shop/requests/AvatarSaveAppearanceProxy.h"
#include "shop/requests/ShopMerchandiseProxy.h"
#include "shop/requests/ShopPurchaseProxy.h"

namespace shop {

using F = ShopModuleFacade;

void ShopModuleController::execute(const mvc::Notification& notification) {
  if (notification.name == F::LOAD_MERCHANDISE_INFO) {
    // Nobody waits for an older one any more.
    facade()->obtainProxy<ShopMerchandiseProxy>()->dispose();
    facade()->obtainProxy<ShopMerchandiseProxy>()->load(notification.body);
  } else if (notification.name == F::PURCHASE_ITEM) {
    facade()->obtainProxy<ShopPurchaseProxy>()->purchase(
        notification.body.as<common::AvatarThumbItemObject>());
  } else {
    facade()->obtainProxy<AvatarSaveAppearanceProxy>()->save(notification.body);
  }
}

}  // namespace shop
