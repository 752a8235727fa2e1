#include "shop/view/ShopBankBalanceComponent.h"

#include "common/records/UserVO.h"
#include "common/tools/consts/ColourConsts.h"

namespace shop {

using common::OdometerComponent;

namespace {

constexpr const char* COIN_NAME = "ShopBankBalanceComponent.Coin";

// In design units.
constexpr double UNSCALED_WIDTH_OF_SIX_ZEROS = 90;
constexpr double RIGHT_MARGIN = 5;
constexpr double ODOMETER_Y = 13;
constexpr stage::Point COIN = {8, 9};
constexpr double COIN_SCALE = 1.65;

double credits() { return std::max(0, common::UserVO::getInstance().credits()); }

}  // namespace

void ShopBankBalanceComponent::setupBankBalanceComponent(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  // Not on the backing, which is stretched.
  spriteRipper->ripSprite(art("ShopPurchaseQueryCoinIcon"), COIN_NAME, COIN_SCALE, COIN_SCALE);
  createStaticSprite(COIN_NAME, COIN);
  odometer_ = stage::make<OdometerComponent>();
  odometer_->setupOdometerComponent(spriteRipper, {.unscaledDigitWidth = 19,
                                                   .unscaledDigitHeight = 32,
                                                   .unscaledDigitSpacing = 1,
                                                   .unscaledCommaXDelta = -6,
                                                   .unscaledCommaYDelta = -8,
                                                   .initialValue = credits(),
                                                   .showCreditsIcon = false,
                                                   .text = {.fontSize = 28,
                                                            .fontName = common::FontConsts::CFF_MIKADO_BOLD,
                                                            .fontColor = common::ColourConsts::WHITE}});
  odometer_->addEventListener(OdometerComponent::WIDTH_CHANGED, this, &ShopBankBalanceComponent::arrange);
  odometer_->addEventListener(OdometerComponent::UPDATE_COMPLETE, this,
                              &ShopBankBalanceComponent::updateCredits);
  addComponent(odometer_);
  arrange();
}

void ShopBankBalanceComponent::updateCredits() { odometer_->updateValue(credits()); }

void ShopBankBalanceComponent::arrange() {
  clearSingleComponent(backing_, true);
  const double digits = std::abs(odometer_->scaledXPosOfLargestVisibleDigit());
  backing_ = stage::make<ShopBacking>();
  backing_->setupShopBacking(pictures(), "BankBalanceBacking", "ShopBankBalanceComponent.Backing",
                             std::max(1.0, digits / (UNSCALED_WIDTH_OF_SIX_ZEROS * scaleAmount())));
  addComponent(backing_);
  setChildIndex(backing_, 0);
  odometer_->setPosition({width() - RIGHT_MARGIN * scaleAmount(), ODOMETER_Y * scaleAmount()});
  sendEvent(UPDATE_BANK_BALANCE_POS);
}

}  // namespace shop
