#include "shop/module/ShopModuleVO.h"

#include "common/records/UserVO.h"
#include "common/tools/ArrayTool.h"
#include "common/tools/consts/AvatarConsts.h"

namespace shop {

void ShopModuleVO::resetVO() {
  resetAvatarThumbItemObjs();
  failedPurchases.clear();
}

void ShopModuleVO::setSelectedItemType(const std::string& selectedItemType) {
  if (!common::ArrayTool::checkForMatch(selectedItemType, common::AvatarConsts::ALLOWED_ITEM_TYPES_AR))
    return common::QMLogger::warning("Invalid selected item type! " + selectedItemType);
  selectedItemType_ = selectedItemType;
}

ShopModuleVO::Items ShopModuleVO::retrievePurchasedItemsForItemType(std::string_view itemType) const {
  Items purchased;
  for (const auto& item : items_)
    if (item->itemType() == itemType && item->isPurchased()) purchased.push_back(item);
  return purchased;
}

stage::Ref<common::AvatarThumbItemObject> ShopModuleVO::find(std::string_view itemType,
                                                             std::string_view itemName) const {
  for (const auto& item : items_)
    if (item->is(itemType, itemName)) return item;
  return nullptr;
}

bool ShopModuleVO::canAfford(double price) { return common::UserVO::getInstance().credits() >= price; }

}  // namespace shop
