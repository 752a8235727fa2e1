#pragma once

#include "common/tools/Singleton.h"
#include "common/tools/objects/AvatarThumbItemObject.h"
#include "stage/events/Ref.h"

namespace shop {

// What the server said last of the things for sale. The chosen type outlives the visit. All who show an item
// share its record.
class ShopModuleVO : public common::Singleton<ShopModuleVO> {
 public:
  using Items = std::vector<stage::Ref<common::AvatarThumbItemObject>>;

  explicit ShopModuleVO(Token) {}

  // One of AvatarConsts::ALLOWED_ITEM_TYPES_AR, or empty before the first choice.
  const std::string& selectedItemType() const { return selectedItemType_; }
  void setSelectedItemType(const std::string& selectedItemType);

  // In the server's order: of that type, or of all types when the avatar is to be dressed at random.
  const Items& avatarThumbItemObjsForSelectedItemTypeAr() const { return items_; }
  void addAvatarThumbItemObj(const stage::Ref<common::AvatarThumbItemObject>& item) {
    items_.push_back(item);
  }
  void resetAvatarThumbItemObjs() { items_.clear(); }
  // For sign-out. The chosen type stays.
  void resetVO();

  Items retrievePurchasedItemsForItemType(std::string_view itemType) const;
  // None when it is not on the list.
  stage::Ref<common::AvatarThumbItemObject> find(std::string_view itemType, std::string_view itemName) const;

  // Nothing is affordable before the student's credits are known.
  static bool canAfford(double price);

  // Items whose purchase has failed, by thumbSWFKey(). When the server counts one of them as the student's,
  // it was paid for all the same.
  std::set<std::string> failedPurchases;

 private:
  std::string selectedItemType_;
  Items items_;
};

}  // namespace shop
