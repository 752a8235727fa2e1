#include <algorithm>

#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/Players.h"
#include "stage/input/Keys.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* TILE = "MainMenuNodeScrollPaneComponent.CustomSpellingBtn";
constexpr const char* GAMES = "CSMainMenuView.ResultsBtn";
constexpr int MOST_MOVES = 300;

void makeList(Visit& visit) {
  visit.signIn("mia", "otterhat");
  visit.reachTile(TILE);
  visit.tap(TILE);
  visit.tap("CSTutorialManager.CloseBtn");
  visit.child().wait(500);
  visit.tap("CSListSelectComponent.CreateBtn");
  visit.awaitObject("CSEditListNamePopupView.CreateBtn");
  for (const char* word : {"", "garden", "seven", "teacher", "window"}) {
    visit.child().type(word);
    visit.child().key(stage::keys::RETURN);
    visit.child().wait(700);
  }
  visit.tap("CSEditListView.SaveBtn");
  visit.tap(OK);
  visit.awaitObject(GAMES);
  visit.child().wait(1000);
}

// Nothing happens while the game isn't ready for a move.
void playOn(Visit& visit, const spelling::Player& player) try {
  player.move(visit.child(), common::SharedMasterExerciseVO::getInstance());
} catch (const std::exception&) {
}

// To the trophy, and back to the list.
void play(Visit& visit, const common::SpellingGameObject& game) {
  if (visit.sees(QUIT_RESULTS)) visit.tap(QUIT_RESULTS);
  visit.awaitObject(GAMES);
  visit.child().wait(1000);
  visit.tap(game.gameName);
  visit.tap(OK);
  const auto player = std::find_if(std::begin(spelling::PLAYERS), std::end(spelling::PLAYERS),
                                   [&](const auto& each) { return each.gameId == game.gameId; });
  for (int moves = 0; !visit.sees(QUIT_RESULTS); ++moves) {
    if (moves == MOST_MOVES) throw std::runtime_error("the game doesn't end");
    playOn(visit, *player);
    visit.child().wait(500);
  }
  awaitTrophy(visit);
}

void seeTrophies(Visit& visit) {
  visit.tap(QUIT_RESULTS);
  visit.tap(GAMES);
  visit.awaitText("Attempts: 1");
  visit.child().wait(1000);
  if (visit.reads("Attempts: 0")) throw std::runtime_error("one wasn't counted");
}

std::vector<Step> steps() {
  std::vector<Step> steps = {{"Mia makes a list", makeList}};
  for (const auto& game : common::SpellingGameConsts::gameObjsAr)
    steps.push_back({game.gameName, [&game](Visit& visit) { play(visit, game); }});
  steps.push_back({"Each game has its trophy", seeTrophies});
  return steps;
}

}  // namespace

static const Entry entry({.name = "OwnListGames", .steps = steps()});

}  // namespace tour
