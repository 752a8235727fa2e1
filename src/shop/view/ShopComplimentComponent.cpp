#include "shop/view/ShopComplimentComponent.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/consts/ColourConsts.h"
#include "shop/module/ShopConsts.h"

namespace shop {

namespace {

constexpr double RISE_IN_PIXELS = 100;

}  // namespace

void ShopComplimentComponent::showCompliment() {
  if (pool_.empty()) {
    const auto& all = ShopConsts::ALL_COMPLIMENTS_AR;
    pool_ = common::ArrayTool::duplicateThenRandomise(std::vector<const char*>(all.begin(), all.end()));
  }
  if (!text_) {
    text_ = stage::make<common::FteTextComponent>();
    addComponent(text_);
  }
  text_->createTextFromString(pool_.back(), {.fontSize = 16,
                                             .maxWidth = maxWidth_,
                                             .fontName = common::FontConsts::CFF_MIKADO_BOLD,
                                             .fontColor = common::ColourConsts::SHOP_UI_GREY});
  pool_.pop_back();
  text_->setPosition({0, 0});
  text_->setVisible(true);
}

void ShopComplimentComponent::tweenUp(double seconds) {
  text_->enableTween(seconds);
  text_->tween()->setEasing(stage::easing::quadraticIn);
  text_->onTweenComplete({text_.get(), [text = text_.get()] { text->setVisible(false); }});
  text_->tweenYto(-RISE_IN_PIXELS);
}

}  // namespace shop
