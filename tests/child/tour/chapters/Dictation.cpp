#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "stage/input/Keys.h"

namespace tour {

using visit::Visit;

namespace {

constexpr const char* CONTINUE = "ContinueButton";

void answer(Visit& visit) {
  visit.awaitObject("key_m");
  visit.child().wait(600);
  visit.child().type(exercise().currentSentence);
  visit.child().key(stage::keys::RETURN);
  visit.child().wait(800);
}

const std::vector<Step> STEPS = {
    {"The golem guards the way", signInAndOpen<common::SpellingGameConsts::ID_DICTATION>},
    {"A sentence is heard and typed",
     [](Visit& visit) {
       visit.tap(OK);
       visit.awaitObject("key_m");
       visit.child().wait(600);
       visit.child().type("The wrong one");
     }},
    {"A wrong one stands above the right one",
     [](Visit& visit) {
       visit.tap("key_enter");
       visit.child().wait(800);
     }},
    {"The next one is right",
     [](Visit& visit) {
       visit.tap(CONTINUE);
       answer(visit);
     }},
    {"After the last one there is a trophy",
     [](Visit& visit) {
       while (!isLastQuestion()) {
         visit.tap(CONTINUE);
         answer(visit);
       }
       visit.tap(CONTINUE);
       awaitTrophy(visit);
     }},
};

}  // namespace

static const Entry entry({.name = "Dictation", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
