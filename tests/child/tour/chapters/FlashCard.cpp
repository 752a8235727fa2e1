#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "stage/input/Keys.h"

namespace tour {

using visit::Visit;

namespace {

void awaitKeyboard(Visit& visit) {
  visit.awaitObject("key_m");
  visit.child().wait(600);
}

void answer(Visit& visit) {
  awaitKeyboard(visit);
  visit.child().type(word());
  visit.child().key(stage::keys::RETURN);
  visit.child().wait(2500);
}

const std::vector<Step> STEPS = {
    {"A stone door keeps the treasure", signInAndOpen<common::SpellingGameConsts::ID_FLASH_CARD>},
    {"It shows the word for a moment",
     [](Visit& visit) {
       visit.tap(OK);
       visit.child().wait(1500);
     }},
    {"The word is typed from memory",
     [](Visit& visit) {
       awaitKeyboard(visit);
       visit.child().type("shp");
     }},
    {"A wrong one stands beside the right one",
     [](Visit& visit) {
       visit.tap("key_enter");
       visit.child().wait(1000);
     }},
    {"A right one opens the door", answer},
    {"After the last one there is a trophy",
     [](Visit& visit) {
       while (!isLastQuestion()) answer(visit);
       awaitTrophy(visit);
     }},
};

}  // namespace

static const Entry entry({.name = "FlashCard", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
