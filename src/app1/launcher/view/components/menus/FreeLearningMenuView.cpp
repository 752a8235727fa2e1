/*
 * Builds the menu's screen: a background with the planet on it.
 */
#include "app1/launcher/view/components/menus/FreeLearningMenuView.h"

#include "app1/launcher/view/components/menus/PlanetComponent.h"

namespace launcher {

void FreeLearningMenuView::setupMe() {
  createBackground(art("MainMenuNodeView.BackgroundName"));
  // The ripper must hold the planet's picture before the planet is set up from it.
  spriteRipper->ripSprite(art(PlanetComponent::PLANET_NAME), PlanetComponent::PLANET_NAME);
  const auto planet = stage::make<PlanetComponent>();
  planet->setupPlanetComponent(spriteRipper);
  planet->setPosition(translatePoint(512, 395));
  // PlanetComponent::animateMe turns the planet only while this is set.
  planet->setAllowedToRotate(true);
  addComponent(planet);
  enable();
}

}  // namespace launcher
