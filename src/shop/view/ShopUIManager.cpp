#include "shop/view/ShopUIManager.h"

#include "common/widgets/buttons/ButtonComponent.h"

namespace shop {

using common::ButtonComponent;

namespace {

// In design units.
constexpr stage::Point BACK_BTN = {17, 15};
constexpr double BANK_BALANCE_MARGIN = 16;
constexpr double BANK_BALANCE_Y = 15;
constexpr double ITEM_INFO_UNSCALED_MARGIN = 10;

constexpr double PRAISE_SECONDS = 1.5;

void takeInput(stage::Container& container, bool take) {
  container.setTakesInput(take);
  container.setChildrenTakeInput(take);
}

// What vanishes can be read for a while.
void fade(common::QMComponent& component, double opacity, double seconds) {
  component.enableTween();
  component.tween()->setEasing(stage::easing::quadraticIn);
  component.tween()->setDuration(seconds);
  component.tweenParams({{"alpha", opacity}});
}

}  // namespace

void ShopUIManager::setupUIManager(common::SpriteRipper* spriteRipper, double itemManagerScaledXPos) {
  drawFrom(spriteRipper);
  itemManagerScaledXPos_ = itemManagerScaledXPos;
  const auto backBtn = createButton("ShopTypeManager.BackBtn", art("ShopBackBtn"), BACK_BTN.x, BACK_BTN.y);
  backBtn->silence();
  backBtn->addEventListener(ButtonComponent::CLICK, this, [this] { sendEvent(BACK_BTN_CLICKED); });
  bankBalance_ = stage::make<ShopBankBalanceComponent>();
  bankBalance_->addEventListener(ShopBankBalanceComponent::UPDATE_BANK_BALANCE_POS, this,
                                 &ShopUIManager::placeBankBalance);
  bankBalance_->setupBankBalanceComponent(spriteRipper);
  addComponent(bankBalance_);
}

void ShopUIManager::placeBankBalance() {
  const double right = itemManagerScaledXPos_ - BANK_BALANCE_MARGIN * scaleAmount();
  bankBalance_->setPlace(right - bankBalance_->width(), BANK_BALANCE_Y * scaleAmount());
}

void ShopUIManager::fadeBankBalance(double opacity) { fade(*bankBalance_, opacity, FADE_SECONDS); }

void ShopUIManager::showItemInfo(const stage::Ref<common::AvatarThumbItemObject>& item) {
  if (!itemInfo_) createItemInfo();
  if (itemInfo_->tween()) itemInfo_->tween()->stop();
  itemInfo_->createForNewItem(item);
  itemInfo_->setOpacity(1);
  takeInput(*itemInfo_, true);
}

void ShopUIManager::createItemInfo() {
  const double margin = ITEM_INFO_UNSCALED_MARGIN * scaleAmount();
  itemInfo_ = stage::make<ShopItemInfoComponent>();
  itemInfo_->setupShopItemInfoComponent(pictures(), itemManagerScaledXPos_ - 2 * margin);
  itemInfo_->setPosition({margin, getStageHeight() - itemInfo_->height() - margin});
  addComponent(itemInfo_);
  // Also while the shop waits, or its buttons would look as if they could be pressed.
  itemInfo_->enableMe();
}

void ShopUIManager::fadeOutItemInfo(double seconds) {
  if (!itemInfo_) return;
  takeInput(*itemInfo_, false);
  fade(*itemInfo_, 0, seconds);
}

void ShopUIManager::handlePurchaseError() {
  if (itemInfo_) itemInfo_->handlePurchaseError();
}

bool ShopUIManager::handlePurchaseSuccess(std::string_view itemType, std::string_view itemName) {
  updateBankBalance();
  if (!itemInfo_ || !itemInfo_->item()->is(itemType, itemName)) return false;
  itemInfo_->handlePurchaseSuccess(PRAISE_SECONDS);
  fadeOutItemInfo(PRAISE_SECONDS);
  return true;
}

void ShopUIManager::lockMe() {
  QMComponent::lockMe();
  takeInput(*this, false);
}

void ShopUIManager::unlockMe() {
  takeInput(*this, true);
  LockingPanel::unlockMe();
}

}  // namespace shop
