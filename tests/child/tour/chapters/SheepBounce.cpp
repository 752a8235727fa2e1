#include "arcade/game/QMGameManager.h"
#include "child/tour/Arcade.h"
#include "common/tools/consts/PopupConsts.h"
#include "sheepbounce/characters/PlayerEntity.h"

namespace tour {

using common::PopupConsts;
using visit::Visit;

namespace {

constexpr const char* ISLAND = "ArcadeNodeMenuView.SheepBounceIsland";
constexpr const char* MENU = "MenuButton";

// The one that is nearest to the ground.
stage::Point lowestSheep() {
  stage::Point lowest;
  for (const auto& body : arcade::QMGameManager::space()->bodies())
    if (body->entity<sheepbounce::PlayerEntity>() && body->position().y > lowest.y) lowest = body->position();
  return lowest;
}

// Taps the sheep whenever it comes down, on the side to which it flies.
void keepSheepUp(Visit& visit, double seconds) {
  constexpr double LOW = 560;
  const double middle = visit.runtime().stage().stageWidth() / 2.;
  for (double left = seconds * 1000; left > 0; left -= stage::Loop::STEP) {
    const stage::Point sheep = lowestSheep();
    const double aside = onScreen(sheep).x > middle ? 30 : 10;
    if (sheep.y > LOW) visit.child().click(onScreen({sheep.x + aside, sheep.y + 20}));
    visit.child().wait(stage::Loop::STEP);
  }
}

const std::vector<Step> STEPS = {
    {"Mia opens the sheep game", [](Visit& visit) { signInAndOpenArcade(visit, ISLAND); }},
    {"She reads how it is played",
     [](Visit& visit) {
       visit.tap("instructionsBtn");
       visit.awaitText("Page 1 of 5");
       visit.child().wait(300);
     }},
    {"Cloud waits on the meadow", payForAPlay},
    {"and is kept up", [](Visit& visit) { keepSheepUp(visit, 8); }},
    {"In a pause he hangs in the air",
     [](Visit& visit) {
       visit.tap(PAUSE);
       visit.awaitText(PopupConsts::LOBBY_REACTIVATE_ALERT);
       const double y = lowestSheep().y;
       visit.child().wait(2000);
       if (lowestSheep().y != y) throw std::runtime_error("the sheep moves");
     }},
    {"Then it goes on until the time is up",
     [](Visit& visit) {
       visit.tap("OkBtnAsset");
       keepSheepUp(visit, 4);
       visit.child().wait(85000);
       visit.awaitText("New Record!");
       visit.child().wait(500);
     }},
    {"Her best score is kept",
     [](Visit& visit) {
       visit.tap(MENU);
       visit.awaitObject(PLAY);
       visit.tap("highScoreBtn");
       visit.awaitText("1st");
       visit.child().wait(500);
     }},
    {"A secret code", [](Visit& visit) { enterSecretCode(visit, "rainpuddle", "Blue sheep unlocked!"); }},
    {"brings another sheep",
     [](Visit& visit) {
       visit.tap("OkBtnAsset");
       visit.child().wait(500);
       payForAPlay(visit);
       keepSheepUp(visit, 1);
     }},
};

}  // namespace

static const Entry entry({.name = "SheepBounce", .steps = STEPS, .inWindow = true});

}  // namespace tour
