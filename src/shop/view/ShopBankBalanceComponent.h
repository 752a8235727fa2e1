#pragma once

#include "common/widgets/odometer/OdometerComponent.h"
#include "shop/view/ShopBacking.h"

namespace shop {

// The student's credits. It grows to the left; its owner keeps the right edge in place.
class ShopBankBalanceComponent : public common::QMComponent {
 public:
  static constexpr const char* UPDATE_BANK_BALANCE_POS = "ShopBankBalanceComponent.UpdateBankBalancePos";

  void setupBankBalanceComponent(common::SpriteRipper* spriteRipper);
  // Rolls to the student's credits, when it still rolls as soon as it has come to rest.
  void updateCredits();

  double width() const override { return backing_ ? backing_->skinWidth() : 0; }

 private:
  void arrange();

  stage::Ref<common::OdometerComponent> odometer_;
  stage::Ref<ShopBacking> backing_;
};

}  // namespace shop
