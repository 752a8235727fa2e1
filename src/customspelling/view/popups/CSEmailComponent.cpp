#include "customspelling/view/popups/CSEmailComponent.h"

#include "common/widgets/TouchArea.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "customspelling/records/CSConsts.h"
#include "customspelling/view/parts/CSLabel.h"

namespace customspelling {

using common::ButtonComponent;

namespace {

constexpr const char* CHECKBOX_BTN = "CSEmailComponent.CheckboxBtn";
constexpr const char* TICK = "CSEmailComponent.Tick";
constexpr const char* DELETE_BTN = "CSEmailComponent.DeleteEmailBtn";

// In design units.
constexpr double LABEL_X = 35;
constexpr double LABEL_WIDTH = 315;
constexpr double FONT_SIZE = 15;

}  // namespace

void CSEmailComponent::ripArt(common::SpriteRipper& spriteRipper) {
  spriteRipper.ripButton(art("CSCheckboxBtn"), CHECKBOX_BTN);
  spriteRipper.ripSprite(art("CSTick"), TICK);
  spriteRipper.ripButton(art("CSDeleteEmailBtn"), DELETE_BTN);
}

void CSEmailComponent::setupEmailComponent(common::SpriteRipper* spriteRipper,
                                           const stage::Ref<CSEmailListObject>& address) {
  isAnimated = true;
  drawFrom(spriteRipper);
  setName(address->email());
  emailModel_ = address;
  const auto checkbox = createButton(CHECKBOX_BTN);
  checkbox->doubleClickIsOne = true;
  tick_ = createStaticSprite(TICK, {4, 4});
  setSelected(address->selected);
  const auto label = stage::make<CSLabel>(address->label(), FONT_SIZE, LABEL_WIDTH, 1);
  label->setPosition(placeOnGround(LABEL_X, 0));
  addComponent(label);
  // The address belongs to its tick box.
  label->setTakesInput(false);
  label->setChildrenTakeInput(false);
  common::TouchArea::widen(
      *checkbox, {0, 0, LABEL_X * scaleAmount() + label->contentWidthOfWidestLine(), checkbox->height()}, 0,
      0);
  if (!address->readOnly()) {
    const double x =
        LABEL_X + label->contentWidthOfWidestLine() / scaleAmount() + CSConsts::UNSCALED_BTN_X_BUFFER;
    createButton(DELETE_BTN, {x, 0})->doubleClickIsOne = true;
  }
  addEventListener(ButtonComponent::CLICK, this, &CSEmailComponent::onClick);
}

void CSEmailComponent::setSelected(bool selected) {
  emailModel_->selected = selected;
  tick_->setVisible(selected);
}

void CSEmailComponent::onClick(stage::Event& event) {
  event.stopPropagation();
  const auto* button = dynamic_cast<const ButtonComponent*>(event.target());
  if (button && button->name() == DELETE_BTN) return sendEvent(REMOVE_ME);
  setSelected(!isSelected());
}

}  // namespace customspelling
