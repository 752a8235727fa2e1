#include "shop/view/ShopItemInfoComponent.h"

#include "common/tools/NumberCommaFormatter.h"
#include "common/tools/consts/ColourConsts.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "shop/module/ShopModuleVO.h"
#include "shop/view/ShopPriceTagComponent.h"

namespace shop {

using common::ButtonComponent;
using common::QMComponent;

namespace {

constexpr const char* BUY_BTN = "ShopItemInfoComponent.BuyBtn";
constexpr const char* YES_BTN = "ShopItemInfoComponent.YesBtn";
constexpr const char* NO_BTN = "ShopItemInfoComponent.NoBtn";
constexpr const char* CREDITS_ICON = "ShopItemInfoComponent.CreditsIcon";
constexpr const char* SAVING_ICON = "ShopItemInfoComponent.SavingIcon";

// In design units.
constexpr double NATURAL_WIDTH = 532;
constexpr double TEXT_UNSCALED_MAX_WIDTH = 360;
constexpr double TEXT_UNSCALED_X_POS = 12;
constexpr double TITLE_Y = 8;
constexpr double DESCRIPTION_Y = 43;
constexpr double RIGHT_MARGIN = 6;
constexpr double PRICE_TAG_Y = 8;
constexpr double BUY_BTN_Y = 62;
constexpr double QUERY_Y = 8;
constexpr double QUERY_SPACING = -4;
constexpr double COIN_SPACING = 5;
constexpr double ANSWER_SPACING = 15;

common::TextSettings textOf(double fontSize, double maxWidth = 0) {
  return {.fontSize = fontSize,
          .maxWidth = maxWidth,
          .fontName = common::FontConsts::CFF_MIKADO_BOLD,
          .fontColor = common::ColourConsts::SHOP_UI_GREY};
}

stage::Ref<common::FteTextComponent> makeLine(const std::string& text) {
  const auto line = stage::make<common::FteTextComponent>();
  line->createTextFromString(text, textOf(18));
  return line;
}

}  // namespace

void ShopItemInfoComponent::setupShopItemInfoComponent(common::SpriteRipper* spriteRipper, double width) {
  drawFrom(spriteRipper);
  spriteRipper->ripButton(art("ShopBuyBtn"), BUY_BTN);
  spriteRipper->ripButton(art("ShopYesBtn"), YES_BTN);
  spriteRipper->ripButton(art("ShopNoBtn"), NO_BTN);
  spriteRipper->ripSprite(art("ShopPurchaseQueryCoinIcon"), CREDITS_ICON);
  spriteRipper->ripMovieClip(art("PurchaseSavingIcon"), SAVING_ICON);
  backing_ = stage::make<ShopBacking>();
  backing_->setupShopBacking(spriteRipper, "ItemInfoBacking", "ShopItemInfoComponent.Backing",
                             width / (NATURAL_WIDTH * scaleAmount()));
  addComponent(backing_);
}

double ShopItemInfoComponent::textWidth() const {
  return TEXT_UNSCALED_MAX_WIDTH * width() / (NATURAL_WIDTH * scaleAmount());
}

// ---- Contents

void ShopItemInfoComponent::createForNewItem(const stage::Ref<common::AvatarThumbItemObject>& item) {
  item_ = item;
  showSalesPitch();
}

void ShopItemInfoComponent::showSalesPitch() {
  clearContent();
  addText(item_->title(), 28, TITLE_Y);
  addText(item_->description(), 16, DESCRIPTION_Y);
  const double right = width() - RIGHT_MARGIN * scaleAmount();
  const auto priceTag = stage::make<ShopLargePriceTagComponent>();
  priceTag->setupShopLargePriceTagComponent(pictures(), item_->price());
  priceTag->setPosition({right - priceTag->width(), PRICE_TAG_Y * scaleAmount()});
  addContent(priceTag);
  const auto buyBtn = makeButton(BUY_BTN, &ShopItemInfoComponent::showPurchaseQuery);
  buyBtn->setupLockedAnimAr();
  buyBtn->setPosition({right - buyBtn->skinWidth(), BUY_BTN_Y * scaleAmount()});
  addContent(buyBtn);
  if (!ShopModuleVO::canAfford(item_->price())) buyBtn->lockMe();
}

void ShopItemInfoComponent::addText(const std::string& text, double fontSize, double y) {
  const auto component = stage::make<common::FteTextComponent>(0, textWidth());
  component->createTextFromString(text, textOf(fontSize, textWidth()));
  component->setPosition({TEXT_UNSCALED_X_POS * scaleAmount(), y * scaleAmount()});
  addContent(component);
}

void ShopItemInfoComponent::showPurchaseQuery() {
  clearContent();
  const auto price = stage::make<common::HBox>(COIN_SPACING);
  const auto coin = stage::make<common::StaticSpriteComponent>();
  coin->setupStaticSpriteComponent(pictures(), CREDITS_ICON);
  price->addComponent(coin);
  price->addComponent(
      makeLine(common::NumberCommaFormatter::formatNumberWithCommas(item_->price()) + " credits?"));
  const auto answers = stage::make<common::HBox>(ANSWER_SPACING);
  answers->addComponent(makeButton(YES_BTN, &ShopItemInfoComponent::buy));
  answers->addComponent(makeButton(NO_BTN, &ShopItemInfoComponent::showSalesPitch));

  const auto query = stage::make<common::VBox>(QUERY_SPACING, width() / scaleAmount());
  query->addComponent(makeLine("Are you sure you want to buy this item for"));
  query->addComponent(price);
  query->addComponent(answers);
  query->applyStyle(common::QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  query->setPosition({0, QUERY_Y * scaleAmount()});
  addContent(query);
}

void ShopItemInfoComponent::buy() {
  showSavingIcon();
  sendCustomEvent(PURCHASE_ITEM, item_);
}

void ShopItemInfoComponent::showSavingIcon() {
  clearContent();
  const auto icon = stage::make<common::AnimatedSpriteComponent>();
  icon->setupAnimatedSpriteComponent(pictures(), SAVING_ICON, stage::Point{width() / 2, height() / 2});
  addContent(icon);
}

void ShopItemInfoComponent::handlePurchaseSuccess(double seconds) {
  clearContent();
  soundManager().playSFX(common::SoundEffectConsts::POPUP_SUCCESS);
  if (!compliment_) {
    compliment_ = stage::make<ShopComplimentComponent>();
    compliment_->setupComplimentComponent(textWidth());
    addComponent(compliment_);
  }
  compliment_->showCompliment();
  compliment_->setPosition({(width() - compliment_->width()) / 2, (height() - compliment_->height()) / 2});
  compliment_->tweenUp(seconds);
}

// ---- Parts

stage::Ref<ButtonComponent> ShopItemInfoComponent::makeButton(const char* name,
                                                              void (ShopItemInfoComponent::*onClick)()) {
  const auto button = stage::make<ButtonComponent>();
  button->setupButtonComponent(pictures(), name, {}, name);
  button->silence();
  button->addEventListener(ButtonComponent::CLICK, this, onClick);
  return button;
}

void ShopItemInfoComponent::addContent(QMComponent* component) {
  addComponent(component);
  content_.emplace_back(component);
  if (enabled()) component->enableMe();
}

void ShopItemInfoComponent::clearContent() {
  for (const auto& component : std::exchange(content_, {})) clearSingleComponent(component, true);
}

}  // namespace shop
