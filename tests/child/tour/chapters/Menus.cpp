#include "child/tour/Chapter.h"
#include "common/tools/consts/PopupConsts.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* BACK = "ToolbarMainView.BackButtonName";
constexpr const char* YEAR = "MainMenuNodeScrollPaneComponent.Year1Btn";
constexpr const char* SPELLING = "SubjectNodeMenuView.SpellingIsland";
constexpr const char* LIST = "sh and ch";
constexpr const char* GAME = "Alphabetical Word Monster";

// The button stands above the upper right corner of the list, the second in the first row.
void openWords(Visit& visit) {
  const stage::Stage& stage = visit.runtime().stage();
  const double scale = stage.stageHeight() / 768.0;
  visit.child().click(stage::Point{stage.stageWidth() / 2.0 - 29 * scale, 405 * scale});
}

const std::vector<Step> STEPS = {
    {"Mia signs in", [](Visit& visit) { visit.signIn("mia", "otterhat"); }},
    {"The scroll opens at the shop",
     [](Visit& visit) {
       visit.awaitObject(YEAR);
       visit.child().wait(1000);
     }},
    {"Who waits is shown how to swipe",
     [](Visit& visit) {
       visit.awaitObject("HandAnimationName");
       visit.child().wait(500);
     }},
    {"A year shows its subjects as islands",
     [](Visit& visit) {
       visit.reachTile(YEAR);
       visit.tap(YEAR);
       visit.awaitObject(SPELLING);
       visit.child().wait(1000);
     }},
    {"Spelling shows its lists, with progress and trophies",
     [](Visit& visit) {
       visit.reachIsland(SPELLING);
       visit.tap(SPELLING);
       visit.awaitText(LIST);
       visit.child().wait(1500);
     }},
    {"A list shows its words",
     [](Visit& visit) {
       openWords(visit);
       visit.awaitText("shell");
       visit.child().wait(500);
     }},
    {"The back button closes them, and a list offers its games",
     [](Visit& visit) {
       visit.tap(BACK);
       visit.awaitNoText("shell");
       visit.tapText(LIST);
       visit.awaitText(GAME);
       visit.child().wait(500);
     }},
    {"It closes the games, and then goes back level by level",
     [](Visit& visit) {
       visit.tap(BACK);
       visit.awaitNoText(GAME);
       visit.child().wait(500);
       visit.tap(BACK);
       visit.awaitObject(SPELLING);
       visit.child().wait(500);
       visit.tap(BACK);
       visit.awaitObject(YEAR);
       visit.child().wait(1000);
     }},
    {"Without a connection the menu offers to try again",
     [](Visit& visit) {
       visit.reachTile(YEAR);
       visit.loseNetwork();
       visit.tap(YEAR);
       visit.awaitText(common::PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT);
       visit.child().wait(500);
     }},
    {"Retry brings the subjects",
     [](Visit& visit) {
       visit.restoreNetwork();
       visit.tap("RetryBtnAsset");
       visit.awaitObject(SPELLING);
     }},
    {"The back button leads to the main menu again",
     [](Visit& visit) {
       visit.tap(BACK);
       visit.awaitObject(YEAR);
       visit.child().wait(1000);
     }},
};

}  // namespace

static const Entry entry({.name = "Menus", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
