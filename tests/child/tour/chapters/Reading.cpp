#include "child/tour/Exercise.h"
#include "child/tour/Questions.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* YEAR = "MainMenuNodeScrollPaneComponent.Year1Btn";
constexpr const char* COMPREHENSION = "SubjectNodeMenuView.CompreIsland";
constexpr const char* TO_QUESTIONS = "CompreShowQuestionButton";
constexpr const char* TO_TEXT = "CompreShowExtractButton";

const std::vector<Step> STEPS = {
    {"Mia signs in", [](Visit& visit) { visit.signIn("mia", "otterhat"); }},
    {"Comprehension shows its texts", [](Visit& visit) { openSubject(visit, YEAR, COMPREHENSION); }},
    {"A text opens as a book", [](Visit& visit) { openExercise(visit, "The Hat That Hopped"); }},
    {"Its pages turn by their corners",
     [](Visit& visit) {
       visit.tap("ExtractNextButton");
       visit.child().wait(250);
     }},
    {"They turn back as well",
     [](Visit& visit) {
       visit.child().wait(1500);
       visit.tap("ExtractPreviousButton");
       visit.child().wait(250);
     }},
    {"A word that is tapped is heard",
     [](Visit& visit) {
       visit.child().wait(1500);
       hearWord(visit, "Hopped");
       visit.child().wait(1000);
     }},
    {"The questions stand below the text",
     [](Visit& visit) {
       visit.tap(TO_QUESTIONS);
       visit.child().wait(1500);
     }},
    {"A right answer is praised",
     [](Visit& visit) {
       answer(visit, true);
       mark(visit, true);
     }},
    {"After a wrong one there is a way on, and one back",
     [](Visit& visit) {
       visit.child().wait(4000);
       answer(visit, false);
       mark(visit, false);
     }},
    {"Who does not know looks it up",
     [](Visit& visit) {
       visit.tap("CompreNextAnswerBtn");
       visit.child().wait(2000);
       visit.tap(TO_TEXT);
       visit.child().wait(1500);
       visit.tap("ExtractNextButton");
       visit.child().wait(1500);
     }},
    {"The lines are dragged into their order",
     [](Visit& visit) {
       visit.tap(TO_QUESTIONS);
       visit.child().wait(1500);
       play(visit, true);
       answer(visit, true);
     }},
    {"The letters of the last answer are typed",
     [](Visit& visit) {
       mark(visit, true);
       visit.child().wait(3500);
       answer(visit, true);
     }},
    {"At the end there is a trophy",
     [](Visit& visit) {
       mark(visit, true);
       goToResults(visit);
     }},
};

}  // namespace

static const Entry entry({.name = "Reading", .steps = STEPS, .alsoOnTablet = true, .inWindow = true});

}  // namespace tour
