#include "child/tour/Exercise.h"
#include "common/tools/consts/PopupConsts.h"
#include "stage/input/Keys.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* YEAR = "MainMenuNodeScrollPaneComponent.Year1Btn";
constexpr const char* SPELLING = "SubjectNodeMenuView.SpellingIsland";
constexpr const char* LIST = "sh and ch";
constexpr const char* ORDER_GAMES = "SpellingNodeLaunchView.SpellingAlphaBtnName";
constexpr const char* WORD_GAMES = "SpellingNodeLaunchView.SpellingWordBtnName";
constexpr const char* SPELLING_GAMES = "SpellingNodeLaunchView.SpellingSpellBtnName";

// The game's tile is so many pages away.
void openGame(Visit& visit, const char* group, const char* game, int pages = 0) {
  visit.tap(group);
  visit.child().wait(500);
  for (int i = 0; i < pages; ++i) {
    visit.child().drag({800, 480}, {500, 480}, 150);
    visit.child().wait(1000);
  }
  visit.tapText(game);
  visit.awaitObject(OK);
  visit.child().wait(500);
}

void feedMonster(Visit& visit, const std::string& word) {
  const stage::Rectangle box = visit.child().find(word)->bounds(visit.runtime().stage());
  visit.child().drag({box.x + box.width / 2, box.y + box.height / 2},
                     {visit.runtime().stage().stageWidth() / 2.0 + 330, 400});
  visit.child().wait(700);
}

void awaitBubble(Visit& visit) {
  visit.awaitObject("key_m");
  visit.child().wait(600);
}

void leave(Visit& visit) {
  visit.tap("BackBtn");
  visit.tap("YesBtnAsset");
  visit.awaitObject(SPELLING_GAMES);
}

const std::vector<Step> STEPS = {
    {"Mia signs in", [](Visit& visit) { visit.signIn("mia", "otterhat"); }},
    {"A list is chosen",
     [](Visit& visit) {
       visit.reachTile(YEAR);
       visit.tap(YEAR);
       visit.reachIsland(SPELLING);
       visit.tap(SPELLING);
       visit.awaitText(LIST);
       visit.child().wait(1500);
       visit.tapText(LIST);
       visit.awaitText("Word Order");
     }},
    {"A game opens with its instructions", [](Visit& visit) { openGame(visit, WORD_GAMES, "Static Words"); }},
    {"A wrong crab is sorry",
     [](Visit& visit) {
       visit.tap(OK);
       visit.child().wait(500);
       visit.tap(exercise().questionsArray[1].word);
       visit.child().wait(300);
     }},
    {"The right one is caught",
     [](Visit& visit) {
       visit.tap(word());
       visit.child().wait(450);
     }},
    {"When all are caught there is a trophy",
     [](Visit& visit) {
       while (!isLastQuestion()) {
         visit.child().wait(1200);
         visit.tap(word());
       }
       awaitTrophy(visit);
     }},
    {"The list shows it too",
     [](Visit& visit) {
       visit.tap(QUIT_RESULTS);
       visit.awaitObject(ORDER_GAMES);
       visit.child().wait(2500);
     }},
    {"The alphabet helps to find the order of the words",
     [](Visit& visit) {
       openGame(visit, ORDER_GAMES, "Alphabetical Word Monster");
       visit.tap(OK);
       visit.child().wait(500);
       visit.tap("ABCBtn");
       visit.child().wait(100);
     }},
    {"Who wants to leave a game is asked",
     [](Visit& visit) {
       feedMonster(visit, word());
       visit.tap("BackBtn");
       visit.awaitText(common::PopupConsts::QUIT_EXERCISE_QUERY);
     }},
    {"Word Monster eats the words in their order, and gives them back",
     [](Visit& visit) {
       visit.tap("NoBtnAsset");
       while (!visit.sees("PirateHatBtn")) feedMonster(visit, word());
       visit.child().wait(2000);
     }},
    {"Without a connection the result waits",
     [](Visit& visit) {
       visit.rule("POST /api/tablet/v1/accomplishments.json", R"("drop")");
       visit.tap("PirateHatBtn");
       visit.awaitText(common::PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT);
     }},
    {"Retry saves it",
     [](Visit& visit) {
       visit.restoreNetwork();
       visit.tap("RetryBtnAsset");
       awaitTrophy(visit);
     }},
    {"Repeat begins the same game anew",
     [](Visit& visit) {
       visit.tap("ExerciseResultsShell.RepeatBtn");
       visit.tap(OK);
       visit.awaitText("question 1/10");
       visit.child().wait(500);
     }},
    {"Jellypus wants to know how a word is spelled",
     [](Visit& visit) {
       leave(visit);
       openGame(visit, SPELLING_GAMES, "Spell This Word", 2);
       visit.tap(OK);
       awaitBubble(visit);
       visit.child().type("shp");
     }},
    {"The sentence can be read too",
     [](Visit& visit) {
       visit.child().wait(3000);
       visit.tap("SentenceBtn");
       visit.child().wait(100);
     }},
    {"A wrong word is shown beside the right one",
     [](Visit& visit) {
       visit.tap("key_enter");
       visit.child().wait(1500);
     }},
    {"The next one is right",
     [](Visit& visit) {
       visit.tap("ContinueBtn");
       awaitBubble(visit);
       visit.child().type(word());
       visit.child().key(stage::keys::RETURN);
       visit.child().wait(300);
     }},
    {"Who leaves comes back to the list",
     [](Visit& visit) {
       leave(visit);
       visit.child().wait(1500);
       visit.awaitNoText("Level Selection");
     }},
    {"The way back leads to the years",
     [](Visit& visit) {
       while (!visit.sees(YEAR)) {
         visit.tap("ToolbarMainView.BackButtonName");
         visit.child().wait(1000);
       }
     }},
};

}  // namespace

static const Entry entry({.name = "Lessons", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
