#include "shop/requests/ShopMerchandiseProxy.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/tools/BooleanTool.h"
#include "common/tools/consts/PopupConsts.h"
#include "shop/module/ShopModuleFacade.h"
#include "shop/module/ShopModuleVO.h"
#include "shop/requests/ShopRequests.h"

namespace shop {

void ShopMerchandiseProxy::load(const stage::Value& wish) {
  const auto onLoaded = [this, wish](const common::APIRequest& reply) {
    read(reply.responseJSON(), wish.get("requiredForRandomiser").toFlag());
    sendNotification(ShopModuleFacade::LOAD_MERCHANDISE_INFO_SUCCESS, wish);
  };
  send(stage::make<ShopMerchandiseRequest>(),
       {.onSuccess = {this, onLoaded},
        .error = common::QMError("Shop - Error loading merchandise"),
        .popupText = common::PopupConsts::SHOP_MERCHANDISE_LOAD_ERROR});
}

void ShopMerchandiseProxy::read(const stage::Value& reply, bool requiredForRandomiser) {
  // The old list stays.
  if (!reply.isList()) throw std::runtime_error("it is no list");
  ShopModuleVO& shop = ShopModuleVO::getInstance();
  for (const auto& item : shop.avatarThumbItemObjsForSelectedItemTypeAr())
    common::DownloadedAssetsVO::getInstance().deleteSwf(item->thumbSWFKey());
  shop.resetAvatarThumbItemObjs();
  for (const stage::Value& record : reply.items()) {
    const stage::Value& price = record.get("price");
    if (price.isNone() || !(price.toNumber() >= 0)) continue;
    const auto item = stage::make<common::AvatarThumbItemObject>(
        record.get("itemType").toText(), record.get("itemName").toText(), price.toNumber(),
        record.get("title").text(), record.get("desc").text(),
        common::BooleanTool::toBoolean(record.get("unlocked")),
        common::BooleanTool::toBoolean(record.get("purchased")));
    if (item->isPurchased() && shop.failedPurchases.erase(item->thumbSWFKey()))
      sendNotification(ShopModuleFacade::DECREMENT_CREDITS_DISPLAY, item->price());
    if (item->isUnlocked() && (requiredForRandomiser || item->itemType() == shop.selectedItemType()))
      shop.addAvatarThumbItemObj(item);
  }
}

}  // namespace shop
