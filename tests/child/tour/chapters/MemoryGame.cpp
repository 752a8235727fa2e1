#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/RightMoves.h"

namespace tour {

using spelling::turnTwoCards;
using visit::Visit;

namespace {

const std::vector<Step> STEPS = {
    {"Pirate Monkey seeks good memories", signInAndOpen<common::SpellingGameConsts::ID_MEMORY_GAME>},
    {"Two cards are turned",
     [](Visit& visit) {
       visit.tap(OK);
       visit.child().wait(500);
       turnTwoCards(visit.child(), false);
     }},
    {"The same two again are an error",
     [](Visit& visit) {
       visit.child().wait(1500);
       turnTwoCards(visit.child(), false);
       visit.child().wait(1500);
     }},
    {"A pair fades away",
     [](Visit& visit) {
       turnTwoCards(visit.child());
       visit.child().wait(2500);
     }},
    {"After ten pairs there is a trophy",
     [](Visit& visit) {
       while (!isLastQuestion()) {
         turnTwoCards(visit.child());
         visit.child().wait(1500);
       }
       turnTwoCards(visit.child());
       awaitTrophy(visit);
     }},
};

}  // namespace

static const Entry entry({.name = "MemoryGame", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
