#include "child/tour/Exercise.h"
#include "child/tour/Questions.h"
#include "common/tools/consts/PopupConsts.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* YEAR = "MainMenuNodeScrollPaneComponent.Year1Btn";
constexpr const char* WRITING = "SubjectNodeMenuView.WritingIsland";

const std::vector<Step> STEPS = {
    {"Mia signs in", [](Visit& visit) { visit.signIn("mia", "otterhat"); }},
    {"Writing shows its exercises", [](Visit& visit) { openSubject(visit, YEAR, WRITING); }},
    {"Who wants to leave an exercise is asked",
     [](Visit& visit) {
       openExercise(visit, "Letters and Words");
       visit.tap("CompreExitButton");
       visit.awaitText(common::PopupConsts::QUIT_EXERCISE_QUERY);
     }},
    {"Without a connection an answer waits to be marked",
     [](Visit& visit) {
       visit.tap("NoBtnAsset");
       answer(visit, true);
       visit.rule("POST /fire/v1/questions", R"("drop")");
       visit.tap("CompreMarkBtn");
       visit.awaitText(common::PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT);
     }},
    {"Nor is it lost when the school is out of order",
     [](Visit& visit) {
       visit.dropRules();
       visit.rule("POST /fire/v1/questions", R"({"status":500})");
       visit.child().wait(500);
       visit.tap("RetryBtnAsset");
       visit.awaitText(common::PopupConsts::RESULT_NOT_SAVED_YET_ALERT);
       visit.child().wait(500);
     }},
    {"A reply that says nothing of the answer is no mark",
     [](Visit& visit) {
       visit.dropRules();
       visit.rule("POST /fire/v1/questions", R"({"reply":""})");
       visit.tap("RetryBtnAsset");
       visit.child().wait(500);
       visit.awaitText(common::PopupConsts::RESULT_NOT_SAVED_YET_ALERT);
       visit.child().wait(500);
     }},
    {"Retry sends it",
     [](Visit& visit) {
       visit.dropRules();
       visit.tap("RetryBtnAsset");
       visit.child().wait(1200);
     }},
    {"The rest is played to the trophy",
     [](Visit& visit) {
       visit.child().wait(3500);
       while (!questionScreen().questions().isOnLastQuestion()) play(visit, true);
       play(visit, true);
     }},
    {"The menu shows it too",
     [](Visit& visit) {
       visit.tap(QUIT_RESULTS);
       visit.awaitText("Letters and Words");
       visit.child().wait(2500);
     }},
};

}  // namespace

static const Entry entry({.name = "Writing", .steps = STEPS});

}  // namespace tour
