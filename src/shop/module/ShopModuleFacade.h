#pragma once

#include "common/frame/QMModuleFacade.h"

namespace shop {

// The core of the shop.
class ShopModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "ShopModuleFacade.ShopModule";

  static constexpr const char* STARTUP = "ShopModuleFacade.startup";  // the ShopModule
  static constexpr const char* STARTUP_DATA_RECEIVED = "ShopModuleFacade.startupDataReceived";
  // {requiredForRandomiser, lockNumber}, as for the next one: whether all types are wanted, and the lock of
  // the screen that waits for them
  static constexpr const char* LOAD_MERCHANDISE_INFO = "ShopModuleFacade.loadMerchandiseInfo";
  static constexpr const char* LOAD_MERCHANDISE_INFO_SUCCESS = "ShopModuleFacade.loadMerchandiseInfoSuccess";
  static constexpr const char* PURCHASE_ITEM = "ShopModuleFacade.purchaseItem";  // the AvatarThumbItemObject
  // {itemType, itemName}
  static constexpr const char* PURCHASE_ITEM_SUCCESS = "ShopModuleFacade.purchaseItemSuccess";
  // What the avatar wears: an AvatarMainItemObject, or none, for each item type
  static constexpr const char* SAVE_AVATAR_APPEARANCE = "ShopModuleFacade.saveAvatarAppearance";
  // No save is under way any more.
  static constexpr const char* SAVE_AVATAR_APPEARANCE_ENDED = "ShopModuleFacade.saveAvatarAppearanceEnded";

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace shop
