#pragma once

#include "common/frame/LockingPanel.h"
#include "common/widgets/boxes/VBox.h"
#include "shop/view/ShopRandomiseBtnComponent.h"

namespace shop {

// The bar at the right edge: a button for each type of item, of which one is chosen, and the randomise
// button.
class ShopTypeManager : public common::LockingPanel {
 public:
  // A CustomEvent with the type.
  static constexpr const char* ITEM_TYPE_SELECTED = "ShopTypeManager.itemTypeSelected";
  static constexpr const char* RANDOMISE = "ShopTypeManager.randomise";

  ShopTypeManager() { isAnimated = true; }

  void setupShopTypeManager(common::SpriteRipper* spriteRipper);

  // The avatar was dressed at random, or nobody waits for it any more.
  void reenableRandomiseBtn() { randomiseBtn_->playSlimeToArrow(); }
  // None looks chosen, and each can be.
  void unlockAndResetAllButtons();

  // The chosen button goes on showing it, and the arrow goes on spinning.
  void lockMe() override;
  void unlockMe() override;

  // Whatever its picture.
  double width() const override { return 127 * scaleAmount(); }

 private:
  void addButton(common::ButtonComponent* button);
  void onClick(const stage::Event& event);

  stage::Ref<common::VBox> vBox_;
  std::vector<stage::Ref<common::ButtonComponent>> buttonsAr_;
  stage::Ref<ShopRandomiseBtnComponent> randomiseBtn_;
  // Pressed last.
  stage::Ref<common::ButtonComponent> currentBtn_;
};

}  // namespace shop
