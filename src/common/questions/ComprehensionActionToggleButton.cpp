/*
 * Adds the icon of an action to a toggle button and refuses to be enabled while it is locked.
 */
#include "common/questions/ComprehensionActionToggleButton.h"

#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

ComprehensionActionToggleButton::ComprehensionActionToggleButton(SpriteRipper* spriteRipper,
                                                                 std::string_view spriteName,
                                                                 ActionElementValue* action)
    : ToggleButtonComponent(spriteRipper, spriteName), action_(action) {
  const auto icon = stage::make<StaticSpriteComponent>();
  // The action's name is also the name of its sprite, so the ripper must know it.
  icon->setupStaticSpriteComponent(spriteRipper, action->name());
  icon->setPlace((skinWidth() - icon->skinWidth()) / 2, (skinHeight() - icon->skinHeight()) / 2);
  addComponent(icon);
  // The icon lies over the button and must not take the input meant for it.
  setChildrenTakeInput(false);
}

void ComprehensionActionToggleButton::enableMe() {
  if (!locked()) ToggleButtonComponent::enableMe();
}

}  // namespace common
