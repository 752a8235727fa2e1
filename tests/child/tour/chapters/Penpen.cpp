#include "child/tour/Arcade.h"
#include "flights/Pilot.h"
#include "mvc/Facade.h"
#include "penpen/game/PenpenGameManager.h"
#include "penpen/module/PenpenMediators.h"
#include "penpen/records/PenpenUserDataVO.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* ISLAND = "ArcadeNodeMenuView.PenpenIsland";
constexpr const char* NEXT_LEVEL = "nextLevelBtn";
constexpr const char* OK = "OkBtnAsset";

const penpen::PenpenGameManager& game() {
  auto* core = mvc::Facade::core(penpen::PenpenModuleFacade::FACADE_KEY);
  auto* mediator = core->retrieveMediator(penpen::PenpenGameMediator::NAME);
  return *dynamic_cast<penpen::PenpenGameView&>(*mediator->viewComponent()).penpenGameManager();
}

void flyFirstLevel(Visit& visit, double toX) {
  flights::Pilot pilot(1);
  visit.child().moveTo({600, 400});
  while (game().needsToMoveCamera() && game().flight().x < toX) pilot.steer(visit.child(), game().flight());
  pilot.letGo(visit.child());
  if (game().remainingLives() < 10) throw std::runtime_error("the penguin has fallen");
}

std::string score() { return std::to_string(penpen::PenpenUserDataVO::getInstance().allTimeHighScore()); }

const std::vector<Step> STEPS = {
    {"Mia opens the penguin game", [](Visit& visit) { signInAndOpenArcade(visit, ISLAND); }},
    {"She reads how he flies",
     [](Visit& visit) {
       visit.tap("instructionsBtn");
       visit.tap("Penpen.NextBtn");
       visit.awaitText("Page 2 of 7");
       visit.child().wait(300);
     }},
    {"and pays for a play",
     [](Visit& visit) {
       visit.tap("backBtn");
       visit.tap(PLAY);
       visit.awaitObject("YesBtnAsset");
       visit.child().wait(500);
     }},
    {"The school can't note it at once, and he waits for her in the air",
     [](Visit& visit) {
       visit.rule("POST /api/tablet/v1/user_data_store", R"({"status":500})");
       visit.tap("YesBtnAsset");
       visit.awaitObject(OK);
       visit.child().wait(30'000);
       if (game().remainingLives() < 10) throw std::runtime_error("the penguin has fallen behind a popup");
     }},
    {"She holds the pointer and he flies after the fish",
     [](Visit& visit) {
       visit.dropRules();
       visit.tap(OK);
       visit.awaitObject(PAUSE);
       flyFirstLevel(visit, 1600);
     }},
    {"At the portal the level is complete",
     [](Visit& visit) {
       flyFirstLevel(visit, INFINITY);
       visit.awaitText("Level 1 Complete!");
       visit.child().wait(500);
     }},
    {"In the second level she lets him fall",
     [](Visit& visit) {
       visit.tap(NEXT_LEVEL);
       visit.child().wait(700);
     }},
    {"until no life is left",
     [](Visit& visit) {
       visit.awaitText("Game Over");
       visit.awaitText("New Record!");
       visit.child().wait(500);
     }},
    {"Her score stands on the leaderboard",
     [](Visit& visit) {
       visit.tap("MenuButton");
       visit.tap("highScoreBtn");
       visit.awaitText("My High Score: " + score());
       visit.awaitText(score());
       visit.child().wait(300);
     }},
};

}  // namespace

static const Entry entry({.name = "Penpen", .steps = STEPS});

}  // namespace tour
