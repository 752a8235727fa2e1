#include "child/tour/Exercise.h"
#include "child/tour/Questions.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* YEAR = "MainMenuNodeScrollPaneComponent.Year2Btn";
constexpr const char* GRAMMAR = "SubjectNodeMenuView.GrammarIsland";
constexpr const char* LOOK_AGAIN = "CompreShowAnswerBtn";

void tapAgain(Visit& visit) {
  visit.child().click(visit.runtime().input().pointer.position());
  visit.child().wait(190);
}

const std::vector<Step> STEPS = {
    {"Mia signs in", [](Visit& visit) { visit.signIn("mia", "otterhat"); }},
    {"Grammar shows its exercises", [](Visit& visit) { openSubject(visit, YEAR, GRAMMAR); }},
    {"An exercise can begin without a text",
     [](Visit& visit) { openExercise(visit, "Full Stops and Capitals"); }},
    {"Words are changed", [](Visit& visit) { answer(visit, true); }},
    {"Whoever taps Mark again and again marks one question",
     [](Visit& visit) {
       visit.tap("CompreMarkBtn");
       while (questionScreen().questions().curPageIndex() == 0) tapAgain(visit);
       for (int taps = 0; taps < 7; ++taps) tapAgain(visit);
       if (questionScreen().questions().findFirstUnmarkedQuestion() != 1)
         throw std::runtime_error("the next question is marked, too");
     }},
    {"Mistakes stay when nobody changes them",
     [](Visit& visit) {
       visit.child().wait(1500);
       answer(visit, false);
       mark(visit, false);
     }},
    {"They can be looked at again",
     [](Visit& visit) {
       visit.tap(LOOK_AGAIN);
       visit.child().wait(1000);
     }},
    {"Beside the right sentence",
     [](Visit& visit) {
       visit.tap("CompreCorrectBtn");
       visit.child().wait(1000);
     }},
    {"The arrow leads on; the last question offers the results",
     [](Visit& visit) {
       visit.tap("CompreForwardBtn");
       visit.child().wait(2500);
       play(visit, false);
       play(visit, true);
       answer(visit, false);
       mark(visit, false);
     }},
    {"They can wait until everything was looked at",
     [](Visit& visit) {
       visit.child().wait(2000);
       while (visit.sees(OK)) visit.tap(OK);
       visit.tap(LOOK_AGAIN);
       visit.child().wait(1000);
     }},
    {"Then there is a trophy",
     [](Visit& visit) {
       visit.tap("CompreResultBtn");
       awaitTrophy(visit);
     }},
    {"Repeat begins the same exercise anew",
     [](Visit& visit) {
       visit.tap("ExerciseResultsShell.RepeatBtn");
       visit.awaitObject("CompreExitButton");
       visit.child().wait(1500);
     }},
    {"Who leaves comes back to the exercises",
     [](Visit& visit) {
       visit.tap("CompreExitButton");
       visit.tap("YesBtnAsset");
       visit.awaitText("Full Stops and Capitals");
       visit.child().wait(2000);
     }},
};

}  // namespace

static const Entry entry({.name = "Grammar", .steps = STEPS});

}  // namespace tour
