/*
 * Follows a prize from good work in a spelling game to the spin of the wheel and the saving of
 * what was won. The account gets its spin before the sign-in, and a finished game leads to the
 * results, where the wheel is offered. The connection is then broken for the saving alone, so that
 * the prize is first held back and then shown after a retry. The steps share one visit and depend
 * on the screen that the one before leaves open.
 */
#include "common/consts/PopupConsts.h"
#include "tour/Chapter.h"
#include "tour/Playing.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* YEAR = "MainMenuNodeScrollPaneComponent.Year1Btn";
constexpr const char* SPELLING = "SubjectNodeMenuView.SpellingIsland";
constexpr const char* WORD_GAMES = "SpellingNodeLaunchView.SpellingWordBtnName";
// Playing.cpp keeps its own name for this button in an unnamed namespace, out of reach from here.
constexpr const char* OK = "OkBtnAsset";

}  // namespace

static const Entry entry({.name = "PrizeWheel",
                          .steps =
                              {
                                  {"After good work the wheel may be spun",
                                   [](Visit& visit) {
                                     // Comes before the sign-in, so that the app meets a student
                                     // who already has the spin.
                                     visit.changeStudent("mia", R"({"spin":true})");
                                     visit.signIn("mia", "otterhat");
                                     visit.tap(YEAR);
                                     visit.awaitObject(SPELLING);
                                     visit.child().wait(1000);
                                     // Pulls the view 400 to the left, from x 900 to 500 at the
                                     // same height. The wait after it lets the movement end, since
                                     // a tap on a moving island could miss.
                                     visit.child().drag({900, 400}, {500, 400}, 150);
                                     visit.child().wait(1500);
                                     visit.tap(SPELLING);
                                     visit.awaitText("sh and ch");
                                     visit.child().wait(1500);
                                     visit.tapText("sh and ch");
                                     visit.tap(WORD_GAMES);
                                     visit.child().wait(500);
                                     visit.tapText("Static Words");
                                     // playStaticWords begins with a tap on this button, so the
                                     // instructions must be up first.
                                     visit.awaitObject(OK);
                                     visit.child().wait(500);
                                     playStaticWords(visit);
                                     // Also taps away the awards, which would otherwise lie over
                                     // the button for the wheel in the next step.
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
                                     visit.tap("SpinBtn");
                                     visit.child().wait(2000);
                                   }},
                                  {"Without a connection the prize waits",
                                   [](Visit& visit) {
                                     // Set while the wheel is still on its way, before the prize
                                     // is sent. The rule names one request.
                                     visit.rule("POST /api/tablet/v1/accomplishments.json", R"("drop")");
                                     visit.awaitText(
                                         common::PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT);
                                     // Looked for after the alert has come, when the saving is
                                     // known to have failed. Any earlier, the words could be
                                     // missing just because the wheel was still turning.
                                     if (visit.reads("Great Spin!"))
                                       throw std::runtime_error("not saved yet");
                                   }},
                                  {"It is shown when it is saved",
                                   [](Visit& visit) {
                                     // Has to come before the tap on retry, or the new attempt
                                     // would be dropped as well.
                                     visit.restoreNetwork();
                                     visit.tap("RetryBtnAsset");
                                     visit.awaitText("Great Spin!");
                                     visit.child().wait(1500);
                                   }},
                                  {"Then comes the school's award",
                                   [](Visit& visit) {
                                     // The award is left open for the picture of this step; the
                                     // next step closes it.
                                     visit.awaitObject(OK);
                                     visit.child().wait(500);
                                   }},
                                  {"The toolbar has it too",
                                   [](Visit& visit) {
                                     visit.tap(OK);
                                     // The button for the word games shows that the results are
                                     // closed and the spelling menu is back.
                                     visit.awaitObject(WORD_GAMES);
                                     visit.child().wait(2000);
                                   }},
                              },
                          .alsoOnTablet = true});

}  // namespace tour
