#pragma once

#include "common/tools/objects/AvatarThumbItemObject.h"
#include "shop/view/ShopBacking.h"
#include "shop/view/ShopComplimentComponent.h"

namespace shop {

// Offers the item that is tried on, asks before it is bought, and praises the buyer.
class ShopItemInfoComponent : public common::QMComponent {
 public:
  // A CustomEvent with the AvatarThumbItemObject: the student has said Yes.
  static constexpr const char* PURCHASE_ITEM = "ShopItemInfoComponent.PurchaseItem";

  ShopItemInfoComponent() { isAnimated = true; }

  // The width is in pixels.
  void setupShopItemInfoComponent(common::SpriteRipper* spriteRipper, double width);

  void createForNewItem(const stage::Ref<common::AvatarThumbItemObject>& item);
  const common::AvatarThumbItemObject* item() const { return item_.get(); }
  void handlePurchaseError() { showSalesPitch(); }
  void handlePurchaseSuccess(double seconds);

  double width() const override { return backing_->skinWidth(); }
  double height() const override { return backing_->skinHeight(); }

 private:
  void showSalesPitch();
  void showPurchaseQuery();
  void showSavingIcon();
  void clearContent();
  // Makes it part of what clearContent() takes away.
  void addContent(common::QMComponent* component);
  void addText(const std::string& text, double fontSize, double y);
  stage::Ref<common::ButtonComponent> makeButton(const char* name, void (ShopItemInfoComponent::*onClick)());
  void buy();
  double textWidth() const;

  stage::Ref<ShopBacking> backing_;
  stage::Ref<common::AvatarThumbItemObject> item_;
  std::vector<stage::Ref<common::QMComponent>> content_;
  stage::Ref<ShopComplimentComponent> compliment_;
};

}  // namespace shop
