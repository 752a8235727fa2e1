/*
 * Sets a screen up and sends the clicks on its buttons through onClick() to onButtonClick(), which
 * decides by the button's name. Subclasses handle their own names and pass the rest down to here.
 */
#include "arcade/screens/ArcadeShell.h"

#include "common/tools/QMLogger.h"

namespace arcade {

using common::ButtonComponent;

void ArcadeShell::setup() {
  ripSprites();
  buildStage();
  // Comes last, so clicks are heard only once the screen is built.
  enable();
}

void ArcadeShell::enable() {
  addEventListener(ButtonComponent::CLICK, this, &ArcadeShell::onClick);
  QMView::enable();
}

void ArcadeShell::disable() {
  removeEventListener(ButtonComponent::CLICK, this, &ArcadeShell::onClick);
  QMView::disable();
}

void ArcadeShell::createBackBtn(stage::LibraryClass* asset, double x, double y) {
  createButton(BACK_BTN, asset, x, y);
}

void ArcadeShell::onClick(const stage::Event& event) {
  onButtonClick(dynamic_cast<DisplayObject*>(event.target())->name());
}

void ArcadeShell::onButtonClick(const std::string& buttonName) {
  if (buttonName == BACK_BTN) return sendEvent(BACK_BTN_CLICKED);
  // Reached when a button was created under a name that no class in the chain handles.
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                          stage::Record{{"sw", buttonName}});
}

}  // namespace arcade
