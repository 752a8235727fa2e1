#include "shop/view/ShopItemManager.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/consts/AvatarConsts.h"
#include "common/tools/consts/ColourConsts.h"
#include "shop/module/ShopModuleVO.h"

namespace shop {

using common::AvatarConsts;
using common::ButtonComponent;
using common::VerticalListComponentShell;

namespace {

constexpr const char* CLEAR_BTN = "ShopClearBtnComponent.clearBtn";
constexpr const char* PLACEHOLDER = "ShopItemPlaceholder.ItemPlaceholder";

constexpr int NUM_PLACEHOLDERS = 21;
constexpr std::size_t NUM_COLS = 3;
// In design units.
constexpr double CELL_PITCH = 107;
constexpr double LIST_X = 10;
constexpr double LIST_MARGIN = 20;
constexpr double TOP_BUFFER = 10;
constexpr double BOTTOM_BUFFER = 15;
constexpr double SCROLL_BAR_WIDTH = 10;
constexpr double SCROLL_BAR_OPACITY = 0.2;

constexpr double SLIDE_SECONDS = 0.5;
constexpr double GLIDE_SECONDS = 0.2;
constexpr double GLIDE_DELAY = 0.04;

// Its frame of the placeholder clip.
int placeOf(const std::string& itemType) {
  const auto& types = AvatarConsts::ALLOWED_ITEM_TYPES_AR;
  return static_cast<int>(std::find(types.begin(), types.end(), itemType) - types.begin());
}

stage::Point cellPlace(std::size_t cell) {
  const double pitch = CELL_PITCH * common::ScaleTool::scaleAmount();
  return {cell % NUM_COLS * pitch, cell / NUM_COLS * pitch};
}

}  // namespace

void ShopItemManager::setupShopItemManager(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  thumbRipper_->setRipperName("thumbRipper");
  spriteRipper->ripMovieClip(art("ItemPlaceholder"), PLACEHOLDER);
  spriteRipper->ripButton(art("ShopClearBtn"), CLEAR_BTN);
  backing_ = createStaticSprite("ShopItemManager.Backing", art("ItemSelectorPanelBacking"));
  addEventListener(VerticalListComponentShell::ITEM_SELECTED, this, &ShopItemManager::onListSelection);
  setVisible(false);
}

void ShopItemManager::setSlideInDestX(double x) {
  shownX_ = x;
  hiddenX_ = x + width();
  setPosition({hiddenX_, 0});
  setOpacity(0);
}

void ShopItemManager::slideTo(double x, double opacity) {
  setVisible(true);
  enableTween(SLIDE_SECONDS);
  tween()->setEasing(stage::easing::quadraticOut);
  tweenParams({{"x", x}, {"alpha", opacity}});
}

// ---- Contents

void ShopItemManager::replaceList() {
  clearSingleComponent(scrollList_, true);
  clearBtn_ = nullptr;
  purchasedItemsAr_.clear();
  itemsForSaleAr_.clear();
  scrollList_ = stage::make<common::VerticalListComponentTablet>();
  scrollList_->setupScrollPaneComponent(width() / scaleAmount() - LIST_MARGIN,
                                        getStageHeight() / scaleAmount(), 0, BOTTOM_BUFFER);
  scrollList_->setUnscaledScrollBarWidth(SCROLL_BAR_WIDTH);
  scrollList_->setUnscaledScrollBarRounding(SCROLL_BAR_WIDTH);
  scrollList_->createScrollBar(common::ColourConsts::SHOP_UI_GREY, SCROLL_BAR_OPACITY);
  scrollList_->setPosition({LIST_X * scaleAmount(), 0});
  addComponent(scrollList_);
  thumbHolder_ = stage::make<Holder>();
  thumbHolder_->isAnimated = true;
  scrollList_->addToMe(thumbHolder_, TOP_BUFFER);
}

void ShopItemManager::createPlaceholders(const std::string& itemType) {
  replaceList();
  for (int cell = 0; cell < NUM_PLACEHOLDERS; ++cell) {
    const auto placeholder = stage::make<common::AnimatedSpriteComponent>();
    placeholder->setupAnimatedSpriteComponent(pictures(), PLACEHOLDER);
    placeholder->freezeAnim();
    placeholder->overrideCurAnimFrame(placeOf(itemType));
    placeholder->setPosition(cellPlace(cell));
    addToHolder(placeholder);
  }
  scrollList_->recalculateScaledTotalContentHeight();
}

void ShopItemManager::createRealItems() {
  replaceList();
  thumbRipper_->destroySpriteRipper();
  const ShopModuleVO& shop = ShopModuleVO::getInstance();
  ShopModuleVO::Items items = shop.avatarThumbItemObjsForSelectedItemTypeAr();
  std::ranges::stable_sort(items, {}, [](const auto& item) { return item->price(); });
  if (!common::ArrayTool::checkForMatch(shop.selectedItemType(), AvatarConsts::CANT_CLEAR_TYPES_AR))
    addClearBtn();
  for (const auto& item : items) {
    const auto thumb = stage::make<ShopItemThumbComponent>();
    thumb->setupShopItemThumbComponent(thumbRipper_, item);
    addToHolder(thumb);
    (item->isPurchased() ? purchasedItemsAr_ : itemsForSaleAr_).push_back(thumb);
  }
  placeItems(false);
}

void ShopItemManager::addClearBtn() {
  clearBtn_ = stage::make<ButtonComponent>();
  clearBtn_->setupButtonComponent(pictures(), CLEAR_BTN, {}, CLEAR_BTN);
  clearBtn_->setupLockedAnimAr();
  clearBtn_->silence();
  addToHolder(clearBtn_);
}

// Each one lies over those that follow it.
void ShopItemManager::addToHolder(common::QMComponent* component) {
  thumbHolder_->addComponent(component);
  thumbHolder_->setChildIndex(component, 0);
}

// ---- Places

void ShopItemManager::placeItems(bool gliding) {
  const std::size_t own = (clearBtn_ ? 1 : 0) + purchasedItemsAr_.size();
  // What is for sale begins in a row of its own.
  const std::size_t firstForSale = (own + NUM_COLS - 1) / NUM_COLS * NUM_COLS;
  placeInCells(purchasedItemsAr_, clearBtn_ ? 1 : 0, clearBtn_ ? GLIDE_DELAY : 0, gliding);
  placeInCells(itemsForSaleAr_, firstForSale, 0, gliding);
  scrollList_->recalculateScaledTotalContentHeight();
  if (!locked()) enableMe();
}

void ShopItemManager::placeInCells(const Thumbs& thumbs, std::size_t firstCell, double firstDelay,
                                   bool gliding) {
  for (std::size_t i = 0; i < thumbs.size(); ++i) {
    const stage::Point place = cellPlace(firstCell + i);
    if (!gliding) {
      thumbs[i]->setPosition(place);
      continue;
    }
    thumbs[i]->enableTween(GLIDE_SECONDS);
    thumbs[i]->tween()->setDelay(firstDelay + i * GLIDE_DELAY);
    thumbs[i]->tweenTo(place);
  }
}

// ---- Selection

void ShopItemManager::onListSelection() {
  common::ButtonComponent* selected = scrollList_->selectedComponent();
  if (selected == clearBtn_) return sendEvent(CLEAR_ITEM);
  if (const auto* thumb = dynamic_cast<ShopItemThumbComponent*>(selected))
    sendCustomEvent(ITEM_SELECTED, thumb->avatarThumbItemObject());
}

void ShopItemManager::preselectCurrentItem(std::string_view itemName) {
  if (!scrollList_ || scrollList_->selectedComponent()) return;
  for (const auto& thumb : purchasedItemsAr_)
    if (thumb->avatarThumbItemObject()->itemName() == itemName)
      return scrollList_->preselectComponent2(thumb, false);
}

void ShopItemManager::handlePurchaseSuccess(std::string_view itemType, std::string_view itemName) {
  const auto bought = std::ranges::find_if(itemsForSaleAr_, [&](const auto& thumb) {
    return thumb->avatarThumbItemObject()->is(itemType, itemName);
  });
  if (bought != itemsForSaleAr_.end()) {
    (*bought)->updatePurchasedStatus();
    purchasedItemsAr_.push_back(*bought);
    itemsForSaleAr_.erase(bought);
  }
  for (const auto& thumb : itemsForSaleAr_) thumb->updateTag();
  if (scrollList_) placeItems(true);
}

}  // namespace shop
