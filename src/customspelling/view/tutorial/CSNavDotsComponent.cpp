/*
 * Makes a row of numbered dots and reports a click on one as a custom event with its index. A
 * click alone doesn't move the lock: the owner answers the event by calling lockDot. At the start
 * dot 0 is locked, so at least one dot is needed.
 */
#include "customspelling/view/tutorial/CSNavDotsComponent.h"

#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"

namespace customspelling {

using common::ButtonComponent;

namespace {

constexpr const char* DOT_BTN = "CSNavDotsComponent.DotBtn";

}  // namespace

void CSNavDotsComponent::setupCSNavDotsComponent(common::SpriteRipper* spriteRipper, int numOfDots,
                                                 double spacing, double maxWidth) {
  isAnimated = true;
  spriteRipper->ripButton(art("CSProgressDotBtn"), DOT_BTN);
  const auto row = stage::make<common::HBox>(spacing, maxWidth);
  for (int i = 0; i < numOfDots; ++i) {
    const auto dot = stage::make<ButtonComponent>();
    // The dots share one picture but get names of their own, ending in 0, 1, 2 and so on.
    dot->setupButtonComponent(spriteRipper, DOT_BTN, {}, DOT_BTN + std::to_string(i));
    dot->setupLockedAnimAr();
    dot->setArrayIndex(i);
    row->addComponent(dot);
    dots_.push_back(dot);
  }
  row->applyStyle(common::QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  addComponent(row);
  addEventListener(ButtonComponent::CLICK, this, &CSNavDotsComponent::onClick);
  lockDot(0);
}

void CSNavDotsComponent::onClick(stage::Event& event) {
  // The raw click ends here, so the owner hears of the dot through NAV_DOT_SELECTED only.
  event.stopPropagation();
  if (const auto* dot = dynamic_cast<ButtonComponent*>(event.target()))
    sendCustomEvent(NAV_DOT_SELECTED, dot->arrayIndex());
}

void CSNavDotsComponent::lockDot(int index) {
  for (const auto& dot : dots_)
    if (dot->locked()) dot->unlockMe();
  // The index must be from 0 to the number of dots less one; at() throws for any other.
  dots_.at(index)->lockMe();
}

}  // namespace customspelling
