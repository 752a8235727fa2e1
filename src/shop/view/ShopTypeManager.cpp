#include "shop/view/ShopTypeManager.h"

#include "common/tools/consts/AvatarConsts.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace shop {

using common::ButtonComponent;
using A = common::AvatarConsts;

namespace {

struct TypeButton {
  const char* itemType;
  const char* libraryClass;
  const char* name;
};

constexpr TypeButton TYPE_BUTTONS[] = {
    {A::COLOURS, "ColourBtn", "ShopTypeManager.colourBtn"},
    {A::FACES, "FacesBtn", "ShopTypeManager.faceBtn"},
    {A::HEADWEAR, "HeadwearBtn", "ShopTypeManager.headwearBtn"},
    {A::TOPS, "TopsBtn", "ShopTypeManager.topsBtn"},
    {A::BOTTOMS, "BottomsBtn", "ShopTypeManager.bottomsBtn"},
    {A::SUITS, "SuitsBtn", "ShopTypeManager.suitsBtn"},
};

// In design units.
constexpr stage::Point COLUMN = {19, 17};
constexpr double BUTTON_HEIGHT = 92;

}  // namespace

void ShopTypeManager::setupShopTypeManager(common::SpriteRipper* spriteRipper) {
  drawFrom(spriteRipper);
  createStaticSprite("ShopTypeManager.Backing", art("TypeBacking"));
  const int count = std::size(TYPE_BUTTONS) + 1;
  const double height = getStageHeight() / scaleAmount() - 2 * COLUMN.y;
  vBox_ = stage::make<common::VBox>((height - count * BUTTON_HEIGHT) / (count - 1), 0, height);
  vBox_->isAnimated = true;
  for (const TypeButton& type : TYPE_BUTTONS) {
    spriteRipper->ripButton(art(type.libraryClass), type.name);
    const auto button = stage::make<ButtonComponent>();
    button->setupButtonComponent(spriteRipper, type.name, {}, type.name);
    button->setupLockedAnimAr();
    button->data = type.itemType;
    addButton(button);
  }
  randomiseBtn_ = stage::make<ShopRandomiseBtnComponent>();
  randomiseBtn_->setupRandomiseBtn(spriteRipper);
  addButton(randomiseBtn_);
  vBox_->applyStyle(common::QMAlignment::ALIGN_CENTRE_VERTICAL);
  vBox_->setPosition({COLUMN.x * scaleAmount(), COLUMN.y * scaleAmount()});
  addComponent(vBox_);
  addEventListener(ButtonComponent::CLICK, this, &ShopTypeManager::onClick);
}

void ShopTypeManager::addButton(ButtonComponent* button) {
  button->silence();
  buttonsAr_.emplace_back(button);
  vBox_->addComponent(button);
}

void ShopTypeManager::onClick(const stage::Event& event) {
  const stage::Ref<ButtonComponent> pressed = dynamic_cast<ButtonComponent*>(event.target());
  if (locked() || !pressed) return;
  if (currentBtn_) currentBtn_->unlockMe();
  currentBtn_ = pressed;
  pressed->lockMe();
  if (pressed != randomiseBtn_) return sendCustomEvent(ITEM_TYPE_SELECTED, pressed->data);
  randomiseBtn_->playArrowToSlime();
  sendEvent(RANDOMISE);
}

void ShopTypeManager::unlockAndResetAllButtons() {
  for (const auto& button : buttonsAr_) button->unlockMe();
}

void ShopTypeManager::lockMe() {
  QMComponent::lockMe();
  for (const auto& button : buttonsAr_) {
    button->setTakesInput(false);
    if (button != currentBtn_) button->gotoDefaultFrame();
  }
}

void ShopTypeManager::unlockMe() {
  for (const auto& button : buttonsAr_) button->setTakesInput(true);
  LockingPanel::unlockMe();
}

}  // namespace shop
