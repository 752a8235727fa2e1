#pragma once

#include "common/frame/LockingView.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/avatar/AvatarManager.h"
#include "shop/view/ShopItemManager.h"
#include "shop/view/ShopTypeManager.h"
#include "shop/view/ShopUIManager.h"

namespace shop {

// The shop's one screen: the student's avatar before the mirror, and the things that it can wear. What is
// touched is worn at once. The look is saved whenever the student owns all of it.
class ShopView : public common::LockingView {
 public:
  // CustomEvents; the bodies are those of the notifications that they become.
  static constexpr const char* LOAD_MERCHANDISE = "ShopView.loadMerchandise";
  static constexpr const char* RANDOMISE = "ShopView.randomise";
  static constexpr const char* PURCHASE_ITEM = "ShopView.purchaseItem";
  static constexpr const char* SAVE_AVATAR_APPEARANCE = "ShopView.saveAvatarAppearance";
  // Plain events
  static constexpr const char* BACK_BTN_CLICKED = "ShopView.backBtnClicked";
  static constexpr const char* SHOW_TIMEOUT_POPUP = "ShopView.showTimeoutPopup";

  // What the screen waits for: the items of a type, the avatar in new clothes, the answer to a purchase.
  static constexpr const char* STATE_TYPE_SELECT = "stateType";
  static constexpr const char* STATE_ITEM_SELECT = "stateItem";
  static constexpr const char* STATE_PURCHASE = "statePurchase";
  static constexpr const char* STATE_RANDOMISE = "stateRandomise";
  static constexpr const char* STATE_CLEARING = "stateClearing";

  ShopView();

  std::string_view viewName() const override { return common::ViewNamesConsts::SHOP_VIEW; }

  void setupMe();
  // The chosen type's items are in ShopModuleVO, and their thumbnails in memory.
  void showThumbnails();
  // The items of all types are in ShopModuleVO.
  void generateRandomAppearanceFromPurchasedItems();
  void handlePurchaseSuccess(const std::string& itemType, const std::string& itemName);
  void handlePurchaseError();
  // No save is under way any more.
  void handleAppearanceSaved();
  void unlockAfterTimeout() override;

 protected:
  std::vector<common::LockingPanel*> panels() const override {
    return {typeManager_, itemManager_, uiManager_};
  }

 private:
  void createAvatar();
  void listen();
  void onTypeSelected(const common::CustomEvent& event);
  void onRandomise();
  void onItemSelected(const common::CustomEvent& event);
  void onClearItem();
  void onPurchase(const common::CustomEvent& event);

  void preselectWornItem();
  void reloadAppearance();
  void showItemInfo(const stage::Ref<common::AvatarThumbItemObject>& item);
  void hideItemInfo();
  void wear(const common::AvatarManager::Items& items, bool showPuffOfSmoke = false);
  void onAvatarDrawn();
  void saveAppearanceIfAllowed();

  stage::Ref<ShopTypeManager> typeManager_;
  stage::Ref<ShopItemManager> itemManager_;
  stage::Ref<ShopUIManager> uiManager_;
  stage::Ref<common::AvatarManager> avatarManager_;
  // The avatar is about to be drawn in clothes that the student has chosen.
  bool isChangingClothes_ = false;
  // The one that STATE_PURCHASE waits for.
  stage::Ref<common::AvatarThumbItemObject> itemToBuy_;
  // The student has chosen clothes since the last save.
  bool isSaveDue_ = false;
  bool isSaving_ = false;
  bool isReloadDue_ = false;
};

}  // namespace shop
