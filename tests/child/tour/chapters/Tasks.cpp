#include "child/tour/Exercise.h"
#include "common/tools/consts/PopupConsts.h"
#include "prizewheel/Chance.h"

namespace tour {

using common::PopupConsts;
using visit::Visit;

namespace {

constexpr const char* BACK = "TMTaskManager.BackBtn";
constexpr const char* TO_DO = "TMTaskManager.IncompleteBtn";
constexpr const char* COMPLETED = "TMTaskManager.CompleteBtn";
// A segment of the wheel.
constexpr int CREDITS = 2;

const std::vector<Step> STEPS = {
    {"The teacher wants the tasks first",
     [](Visit& visit) {
       visit.changeStudent("leo", R"({"lock_tasks":true})");
       visit.awaitObject("LoginMenuPopup.LoginButton");
       visit.child().wait(500);
       visit.logIn("leo", "badgertea");
       visit.awaitText("Magic e");
       visit.child().wait(2500);
     }},
    {"There is no way out yet, but to sign out",
     [](Visit& visit) {
       visit.tap(BACK);
       visit.awaitText(PopupConsts::TASK_PROGRAM_LOCKING_ALERT);
       visit.tap(OK);
       visit.awaitText(PopupConsts::LOGOUT_USER_QUERY);
       visit.child().wait(500);
     }},
    {"Nothing is completed",
     [](Visit& visit) {
       visit.tap("NoBtnAsset");
       visit.tap(COMPLETED);
       visit.awaitText("You have not completed any tasks yet.");
       visit.child().wait(500);
     }},
    {"Without a connection the menu offers to try again",
     [](Visit& visit) {
       visit.loseNetwork();
       visit.tap(TO_DO);
       visit.awaitText(PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT);
       visit.child().wait(20'000);
     }},
    {"The first exercise is a list of the school",
     [](Visit& visit) {
       visit.restoreNetwork();
       while (visit.sees("RetryBtnAsset")) {
         visit.tap("RetryBtnAsset");
         visit.child().wait(500);
       }
       visit.awaitText("Magic e");
       visit.child().wait(500);
       visit.tapText("Magic e");
       visit.awaitObject(OK);
       visit.child().wait(500);
       playStaticWords(visit);
       awaitTrophy(visit);
     }},
    {"The task is half done",
     [](Visit& visit) {
       visit.tap(QUIT_RESULTS);
       visit.awaitText("1/2");
       visit.child().wait(3000);
     }},
    {"The second one is a list of the teacher",
     [](Visit& visit) {
       visit.tapText("Our day at the zoo");
       visit.awaitObject(OK);
       visit.child().wait(500);
       playSpellThisWord(visit);
       visit.awaitObject(QUIT_RESULTS);
       visit.child().wait(2000);
     }},
    {"After so much work there is a prize",
     [](Visit& visit) {
       awaitTrophy(visit);
       visit.tap("ExerciseResultsShell.PrizeWheelBtn");
       visit.awaitObject(prizewheel::SPIN);
       visit.child().wait(1000);
       prizewheel::spinTo(visit.child(), visit.runtime().stage(), CREDITS);
       visit.awaitText("Great Spin!");
       visit.child().wait(1000);
     }},
    {"Who doesn't wait for the school's award hears of it in the menu",
     [](Visit& visit) {
       visit.tap("ContinueBtnName");
       visit.awaitText("Listen and read");
       visit.awaitObject(OK);
       visit.child().wait(500);
     }},
    {"What is left can't be played here",
     [](Visit& visit) {
       visit.tap(OK);
       visit.child().wait(2500);
     }},
    {"The task is completed",
     [](Visit& visit) {
       visit.tap(COMPLETED);
       visit.awaitText("Magic e");
       visit.child().wait(1000);
     }},
    {"And the way out is open",
     [](Visit& visit) {
       visit.tap(BACK);
       visit.awaitObject("ToolbarMainView.BackButtonName");
       visit.child().wait(2500);
     }},
    {"The last year stands beside the way back in, and can be reached",
     [](Visit& visit) {
       for (int i = 0; i < 8; ++i) {
         visit.child().drag({550, 650}, {300, 650}, 150);
         visit.child().wait(1000);
       }
       visit.tap("MainMenuNodeScrollPaneComponent.Year6Btn");
       visit.awaitObject("SubjectNodeMenuView.SpellingIsland");
     }},
};

}  // namespace

static const Entry entry({.name = "Tasks", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
