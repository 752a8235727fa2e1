#include "shop/view/ShopPriceTagComponent.h"

#include "common/tools/NumberCommaFormatter.h"
#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/text/FteTextComponent.h"
#include "shop/module/ShopModuleVO.h"

namespace shop {

namespace {

constexpr double RIGHT_MARGIN = 5;

}  // namespace

void ShopPriceTagComponent::setupPriceTag(common::SpriteRipper* spriteRipper, double price) {
  price_ = price;
  const auto text = stage::make<common::FteTextComponent>();
  text->createTextFromString(common::NumberCommaFormatter::formatNumberWithCommas(price),
                             {.fontSize = look_.fontSize,
                              .fontName = common::FontConsts::CFF_MIKADO_BOLD,
                              .fontColor = common::ColourConsts::WHITE});
  backing_ = stage::make<ShopBacking>();
  backing_->setupShopBacking(spriteRipper, look_.libraryClass, look_.name,
                             std::max(1.0, text->width() / (look_.referenceWidth * scaleAmount())));
  addComponent(backing_);
  text->setPosition(
      {backing_->skinWidth() - text->width() - RIGHT_MARGIN * scaleAmount(), look_.textY * scaleAmount()});
  addComponent(text);
  updateTag();
}

void ShopPriceTagComponent::updateTag() {
  backing_->overrideCurAnimFrame(ShopModuleVO::canAfford(price_) ? CAN_AFFORD_FRAME : CANT_AFFORD_FRAME);
}

}  // namespace shop
