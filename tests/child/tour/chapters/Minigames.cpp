#include "child/tour/Exercise.h"
#include "common/records/UserVO.h"
#include "common/tools/consts/MinigameConsts.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "minigames/Child.h"
#include "minigames/module/MinigameModule.h"
#include "minigames/module/MinigameModuleVO.h"
#include "mvc/Facade.h"
#include "prizewheel/Chance.h"

namespace tour {

using common::MinigameConsts;
using common::UserVO;
using minigames::Child;
using visit::Visit;

namespace {

constexpr int STATIC_WORDS = 103;
// A segment of the wheel.
constexpr int MINIGAME = 4;
constexpr const char* START = "startBtnName";
constexpr const char* CONTINUE = "contineBtnName";
constexpr const char* TOOLBAR = "ToolbarMainView.BackButtonName";

int creditsBefore = 0;

// Whichever game has come, another one takes its place.
void open(Visit& visit, int gameId) {
  using F = launcher::App1LauncherFacade;
  mvc::Facade::core(F::FACADE_KEY)->sendNotification(F::LOAD_MINIGAME_MODULE);
  visit.awaitObject(START);
  minigames::MinigameModuleVO::getInstance().populateVO(gameId);
  driver::shown<minigames::MinigameModule>(visit.runtime().stage()).at(0)->createMinigameView();
  visit.awaitObject(START);
  visit.child().wait(500);
}

void play(Visit& visit) {
  if (!Child(visit.runtime(), Child::GOOD).play()) throw std::runtime_error("the game has no end");
  visit.child().wait(500);
}

// The school's awards, then the result.
void leave(Visit& visit) {
  while (visit.sees(OK)) {
    visit.tap(OK);
    visit.child().wait(1000);
  }
  visit.tap(CONTINUE);
  visit.awaitObject(TOOLBAR);
  visit.child().wait(2000);
}

const std::vector<Step> STEPS = {
    {"The wheel stops at a minigame",
     [](Visit& visit) {
       visit.changeStudent("mia", R"({"spin":true})");
       signInAndOpen(visit, STATIC_WORDS);
       playStaticWords(visit);
       awaitTrophy(visit);
       visit.tap("ExerciseResultsShell.PrizeWheelBtn");
       visit.awaitObject(prizewheel::SPIN);
       prizewheel::spinTo(visit.child(), visit.runtime().stage(), MINIGAME);
       visit.awaitText(common::PopupConsts::PRIZE_WHEEL_PRIZE_MINI_GAME_PLAY_QUERY);
       visit.child().wait(500);
     }},
    {"Who wants to play is told how",
     [](Visit& visit) {
       creditsBefore = UserVO::getInstance().credits();
       visit.tap("YesBtnAsset");
       visit.awaitObject(START);
       visit.child().wait(500);
     }},
    {"The game is played to its end", play},
    {"There are credits for it",
     [](Visit& visit) {
       leave(visit);
       if (UserVO::getInstance().credits() <= creditsBefore) throw std::runtime_error("no credits came");
     }},
    {"A penguin carries a board", [](Visit& visit) { open(visit, MinigameConsts::ID_BREAKOUT_PENGUIN); }},
    {"It breaks the ice", play},
    {"A crab has a basket",
     [](Visit& visit) {
       leave(visit);
       open(visit, MinigameConsts::ID_TREASURE_CRAB);
     }},
    {"It catches treasure", play},
    {"Pirates hide behind the bushes",
     [](Visit& visit) {
       leave(visit);
       open(visit, MinigameConsts::ID_WHACK_A_PIRATE);
     }},
    {"They are whacked", play},
    {"Then there is the menu again", leave},
    {"The way back leads there from the countdown too",
     [](Visit& visit) {
       open(visit, MinigameConsts::ID_TREASURE_CRAB);
       visit.tap(START);
       visit.child().wait(1500);
       visit.child().key(stage::keys::BACK);
       visit.awaitObject(TOOLBAR);
       visit.child().wait(5000);
     }},
};

}  // namespace

static const Entry entry({.name = "Minigames", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
