#include "child/tour/Exercise.h"
#include "common/tools/consts/PopupConsts.h"
#include "prizewheel/Chance.h"

namespace tour {

using visit::Visit;

namespace {

constexpr int STATIC_WORDS = 103;
// A segment of the wheel.
constexpr int CREDITS = 2;

const std::vector<Step> STEPS = {
    {"After good work the wheel may be spun",
     [](Visit& visit) {
       visit.changeStudent("mia", R"({"spin":true})");
       signInAndOpen(visit, STATIC_WORDS);
       playStaticWords(visit);
       awaitTrophy(visit);
     }},
    {"It waits on the beach",
     [](Visit& visit) {
       visit.tap("ExerciseResultsShell.PrizeWheelBtn");
       visit.awaitObject("SpinBtn");
       visit.child().wait(1000);
     }},
    {"It turns",
     [](Visit& visit) {
       prizewheel::spinTo(visit.child(), visit.runtime().stage(), CREDITS);
       visit.child().wait(2000);
     }},
    {"Without a connection the prize waits",
     [](Visit& visit) {
       visit.rule("POST /api/tablet/v1/accomplishments.json", R"("drop")");
       visit.awaitText(common::PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT);
       if (visit.reads("Great Spin!")) throw std::runtime_error("not saved yet");
     }},
    {"It is shown when it is saved",
     [](Visit& visit) {
       visit.restoreNetwork();
       visit.tap("RetryBtnAsset");
       visit.awaitText("Great Spin!");
       visit.child().wait(1500);
     }},
    {"Then comes the school's award",
     [](Visit& visit) {
       visit.awaitObject(OK);
       visit.child().wait(500);
     }},
    {"The toolbar has it too",
     [](Visit& visit) {
       visit.tap(OK);
       visit.awaitObject("ToolbarMainView.BackButtonName");
       visit.child().wait(2000);
     }},
};

}  // namespace

static const Entry entry({.name = "PrizeWheel", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
