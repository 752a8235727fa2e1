#pragma once

#include "common/tools/objects/AvatarThumbItemObject.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "shop/view/ShopPriceTagComponent.h"

namespace shop {

// One item in the grid, with its price if it is for sale.
class ShopItemThumbComponent : public common::ButtonComponent {
 public:
  // Its picture is in DownloadedAssetsVO.
  void setupShopItemThumbComponent(common::SpriteRipper* spriteRipper,
                                   const stage::Ref<common::AvatarThumbItemObject>& item);
  const stage::Ref<common::AvatarThumbItemObject>& avatarThumbItemObject() const { return item_; }

  // The item was bought.
  void updatePurchasedStatus();
  // The student's credits have changed.
  void updateTag();

  void gotoDefaultFrame() override;

 protected:
  void gotoRollOverFrame() override;
  void gotoMouseDownFrame() override;
  void gotoLockedFrame() override { gotoMouseDownFrame(); }

 private:
  void createPicture();
  void createPriceTag();
  stage::Ref<common::StaticSpriteComponent> createBorder(const char* name, const char* libraryClass);
  void resizeTo(double scale);
  void showBorder(bool shown);

  stage::Ref<common::AvatarThumbItemObject> item_;
  stage::Ref<ShopSmallPriceTagComponent> priceTag_;
  stage::Ref<common::StaticSpriteComponent> purchasedBorder_;
  stage::Ref<common::StaticSpriteComponent> unpurchasedBorder_;
  stage::Ref<stage::Tween> size_;
};

}  // namespace shop
