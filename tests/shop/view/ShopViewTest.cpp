#include "shop/view/ShopView.h"

#include "common/records/FlashVarsVO.h"
#include "stage/Runtime.h"
#include "stage/files/TemporaryFolder.h"

namespace shop {
namespace {

TEST(ShopViewTest, WhoseArtIsMissingSaysSo) {
  common::Singletons::reset();
  const stage::TemporaryFolder noArt;
  stage::StartOptions options = stage::StartOptions::driven();
  options.dataFolder = noArt.path();
  stage::Runtime runtime(options);
  const auto shop = stage::make<ShopView>();
  shop->setFlashVarsVO(common::FlashVarsVO::getInstance());
  runtime.stage().addChild(shop);
  bool isTold = false;
  shop->addEventListener(ShopView::ASSET_BUILDER_ERROR, {shop.get(), [&] { isTold = true; }});
  shop->setupMe();
  EXPECT_TRUE(isTold);
  shop->clearViewData();
  common::Singletons::reset();
}

}  // namespace
}  // namespace shop
