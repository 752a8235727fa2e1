/*
 * Takes a child through what surrounds an arcade game: the way to its menu, the paid start and a
 * secret code. The last two both begin at the menu that signInAndOpenArcade reaches, and wait for
 * an object or a text before they hand back.
 */
#include "child/tour/Arcade.h"

#include "child/driver/Shown.h"
#include "common/records/QMStaticVars.h"
#include "common/widgets/text/FteInputTextComponent.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* BACK = "backBtn";
constexpr const char* ARCADE = "MainMenuNodeScrollPaneComponent.ArcadeBtn";

}  // namespace

stage::Point onScreen(stage::Point place) {
  const double scale = common::QMStaticVars::scaleAmount();
  // With a scale of 1.5 the design place {100, 40} is seen at {150, 60}.
  return {place.x * scale, place.y * scale};
}

void signInAndOpenArcade(Visit& visit, const char* island, const char* menuButton) {
  visit.signIn("mia", "otterhat");
  visit.reachTile(ARCADE);
  visit.tap(ARCADE);
  visit.reachIsland(island);
  visit.tap(island);
  visit.awaitObject(menuButton);
  visit.child().wait(500);
}

void payForAPlay(Visit& visit) {
  visit.awaitObject(BACK);
  // The button can be there and still lie above the upper edge, so finding it is not enough.
  if (visit.child().find(BACK)->bounds(visit.runtime().stage()).y < 0)
    throw std::runtime_error("the way back is outside the screen");
  visit.tap(PLAY);
  visit.awaitText("This will cost you 10 credits,\ndo you want to continue?");
  visit.child().wait(500);
  visit.tap("YesBtnAsset");
  visit.awaitObject(PAUSE);
  visit.child().wait(500);
}

void enterSecretCode(Visit& visit, const char* code, const char* whatItBrings) {
  visit.tap("secretCodeBtn");
  visit.awaitObject("submitBtn");
  stage::Stage& stage = visit.runtime().stage();
  // The first text field shown is taken to be the popup's; a click in its middle lets the typing
  // go there.
  const stage::Rectangle field = driver::shown<common::FteInputTextComponent>(stage).at(0)->bounds(stage);
  visit.child().click({field.x + field.width / 2, field.y + field.height / 2});
  visit.child().type(code);
  visit.tap("submitBtn");
  visit.awaitText(whatItBrings);
  visit.child().wait(500);
}

}  // namespace tour
