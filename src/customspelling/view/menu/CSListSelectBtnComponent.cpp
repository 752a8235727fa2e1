#include "customspelling/view/menu/CSListSelectBtnComponent.h"

namespace customspelling {

namespace {

constexpr double FONT_SIZE = 15;
constexpr double TEXT_WIDTH = 160;
constexpr int MOST_LINES = 2;

}  // namespace

void CSListSelectBtnComponent::setupCSListSelectBtnComponent(common::SpriteRipper* spriteRipper,
                                                             const CSListMenuObject& list) {
  listName_ = list.name();
  listId_ = list.id();
  setupButtonComponent(spriteRipper, BUTTON, {}, listName_);
  setupLockedAnimAr();
  const auto label = stage::make<CSLabel>(listName_, FONT_SIZE, TEXT_WIDTH, MOST_LINES);
  label->setPosition({(skinWidth() - TEXT_WIDTH * scaleAmount()) / 2, (skinHeight() - label->height()) / 2});
  addComponent(label);
}

}  // namespace customspelling
