#include "shop/view/ShopItemThumbComponent.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/tools/consts/AvatarConsts.h"

namespace shop {

namespace {

constexpr const char* THUMB_BACKING = "ShopItemThumbComponent.ThumbBacking";

// In design units.
constexpr double SIZE = 100;
constexpr double CORNER = 14;
constexpr double PRICE_TAG_Y = 79;

constexpr double ROLLOVER_RESCALE = 1.06;
constexpr double RESIZE_SECONDS = 0.2;
constexpr double PURCHASED_OPACITY = 0.6;
// The thumbnails of colours are smaller.
constexpr double COLOURS_RESCALE = 1.35;

}  // namespace

void ShopItemThumbComponent::setupShopItemThumbComponent(
    common::SpriteRipper* spriteRipper, const stage::Ref<common::AvatarThumbItemObject>& item) {
  item_ = item;
  setName(item->itemName());
  size_ = stage::make<stage::Tween>(this, RESIZE_SECONDS);
  silence();
  spriteRipper->ripMovieClip(art("ItemComponentBacking"), THUMB_BACKING, 1, 1, false);
  setupMe(spriteRipper);
  setupDefaultLoop(THUMB_BACKING);
  createPicture();
  purchasedBorder_ = createBorder("ShopItemThumbComponent.PurchasedBorder", "ItemComponentPurchasedBorder");
  unpurchasedBorder_ =
      createBorder("ShopItemThumbComponent.UnpurchasedBorder", "ItemComponentUnpurchasedBorder");
  createPriceTag();
  if (item->isPurchased()) bitmapSkin()->setOpacity(PURCHASED_OPACITY);
}

void ShopItemThumbComponent::createPicture() {
  const std::string key = item_->thumbSWFKey();
  const double rescale = item_->itemType() == common::AvatarConsts::COLOURS ? COLOURS_RESCALE : 1;
  pictures()->ripInitMovieClip(common::DownloadedAssetsVO::getInstance().retrieveSwf(key), key, rescale,
                               rescale, false);
  const auto picture = createStaticSprite(key + "1");
  const double size = SIZE * scaleAmount();
  picture->setPosition({(size - picture->skinWidth()) / 2, (size - picture->skinHeight()) / 2});

  const auto window = stage::make<stage::Container>();
  window->graphics().fillRounded({0, 0, size, size}, CORNER * scaleAmount(), CORNER * scaleAmount(), 0);
  addChild(window);
  picture->setMask(window);
}

void ShopItemThumbComponent::createPriceTag() {
  if (item_->isPurchased()) return;
  priceTag_ = stage::make<ShopSmallPriceTagComponent>();
  priceTag_->setupShopSmallPriceTagComponent(pictures(), item_->price());
  priceTag_->setPosition({SIZE * scaleAmount() - priceTag_->width(), PRICE_TAG_Y * scaleAmount()});
  addComponent(priceTag_);
}

stage::Ref<common::StaticSpriteComponent> ShopItemThumbComponent::createBorder(const char* name,
                                                                               const char* libraryClass) {
  pictures()->ripSprite(art(libraryClass), name, 1, 1, false);
  const auto border = createStaticSprite(name);
  border->setVisible(false);
  return border;
}

void ShopItemThumbComponent::updatePurchasedStatus() {
  if (priceTag_) priceTag_->setVisible(false);
  bitmapSkin()->setOpacity(PURCHASED_OPACITY);
  if (locked()) showBorder(true);
}

void ShopItemThumbComponent::updateTag() {
  if (priceTag_) priceTag_->updateTag();
}

// ---- Looks

void ShopItemThumbComponent::gotoDefaultFrame() {
  ButtonComponent::gotoDefaultFrame();
  resizeTo(1);
  showBorder(false);
}

void ShopItemThumbComponent::gotoRollOverFrame() {
  resizeTo(ROLLOVER_RESCALE);
  showBorder(false);
}

void ShopItemThumbComponent::gotoMouseDownFrame() {
  resizeTo(ROLLOVER_RESCALE);
  showBorder(true);
}

void ShopItemThumbComponent::resizeTo(double scale) { size_->to({{"scaleX", scale}, {"scaleY", scale}}); }

void ShopItemThumbComponent::showBorder(bool shown) {
  purchasedBorder_->setVisible(shown && item_->isPurchased());
  unpurchasedBorder_->setVisible(shown && !item_->isPurchased());
}

}  // namespace shop
