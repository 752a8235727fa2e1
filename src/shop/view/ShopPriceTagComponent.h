#pragma once

#include "shop/view/ShopBacking.h"

namespace shop {

// A price, with one look for students who can pay it and one for those who can't yet.
class ShopPriceTagComponent : public common::QMComponent {
 public:
  // To be called when the student's credits have changed.
  void updateTag();

  double width() const override { return backing_->skinWidth(); }

 protected:
  // In design units.
  struct Look {
    const char* libraryClass;
    const char* name;
    double fontSize;
    // The tag is wider for wider texts.
    double referenceWidth;
    double textY;
  };
  explicit ShopPriceTagComponent(const Look& look) : look_(look) {}

  void setupPriceTag(common::SpriteRipper* spriteRipper, double price);

 private:
  static constexpr int CAN_AFFORD_FRAME = 0;
  static constexpr int CANT_AFFORD_FRAME = 1;

  Look look_;
  double price_ = 0;
  stage::Ref<ShopBacking> backing_;
};

// On the item panel.
class ShopLargePriceTagComponent : public ShopPriceTagComponent {
 public:
  ShopLargePriceTagComponent()
      : ShopPriceTagComponent({"LargePriceTag", "ShopLargePriceTagComponent.PriceTag", 28, 72, 5}) {}
  void setupShopLargePriceTagComponent(common::SpriteRipper* spriteRipper, double price) {
    setupPriceTag(spriteRipper, price);
  }
};

// On each item that is for sale.
class ShopSmallPriceTagComponent : public ShopPriceTagComponent {
 public:
  ShopSmallPriceTagComponent()
      : ShopPriceTagComponent({"SmallPriceTag", "ShopSmallPriceTagComponent.PriceTag", 14, 29, 1.5}) {}
  void setupShopSmallPriceTagComponent(common::SpriteRipper* spriteRipper, double price) {
    setupPriceTag(spriteRipper, price);
  }
};

}  // namespace shop
