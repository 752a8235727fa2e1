#pragma once

#include "common/frame/LockingPanel.h"
#include "common/widgets/lists/VerticalListComponentTablet.h"
#include "shop/view/ShopItemThumbComponent.h"

namespace shop {

// The items of the chosen type, in a grid that slides out from behind the type bar: first the button that
// takes the worn one off, then what the student owns, then what is for sale, each by price.
class ShopItemManager : public common::LockingPanel {
 public:
  // A CustomEvent with the AvatarThumbItemObject.
  static constexpr const char* ITEM_SELECTED = "ShopItemManager.ItemSelected";
  static constexpr const char* CLEAR_ITEM = "ShopItemManager.ClearItem";

  ShopItemManager() { isAnimated = true; }

  // The ripper is the screen's; thumbnails have one of their own.
  void setupShopItemManager(common::SpriteRipper* spriteRipper);
  // Where the open grid stands, in pixels; it waits its own width further right.
  void setSlideInDestX(double x);
  void slideIn() { slideTo(shownX_, 1); }
  void slideOut() { slideTo(hiddenX_, 0); }

  // Until the items are there.
  void createPlaceholders(const std::string& itemType);
  // Of ShopModuleVO.
  void createRealItems();
  // Only what the student owns is chosen so, and only while nothing else is.
  void preselectCurrentItem(std::string_view itemName);
  // The item moves over to those that the student owns.
  void handlePurchaseSuccess(std::string_view itemType, std::string_view itemName);

  double width() const override { return backing_->skinWidth(); }

 private:
  // What the list scrolls.
  struct Holder : common::QMComponent {
    using QMComponent::addComponent;
  };
  using Thumbs = std::vector<stage::Ref<ShopItemThumbComponent>>;

  void slideTo(double x, double opacity);
  void replaceList();
  void addToHolder(common::QMComponent* component);
  void addClearBtn();
  void placeItems(bool gliding);
  void placeInCells(const Thumbs& thumbs, std::size_t firstCell, double firstDelay, bool gliding);
  void onListSelection();

  stage::Ref<common::StaticSpriteComponent> backing_;
  stage::Ref<common::VerticalListComponentTablet> scrollList_;
  stage::Ref<Holder> thumbHolder_;
  stage::Ref<common::SpriteRipper> thumbRipper_ = stage::make<common::SpriteRipper>();
  stage::Ref<common::ButtonComponent> clearBtn_;
  Thumbs purchasedItemsAr_;
  Thumbs itemsForSaleAr_;
  double shownX_ = 0;
  double hiddenX_ = 0;
};

}  // namespace shop
