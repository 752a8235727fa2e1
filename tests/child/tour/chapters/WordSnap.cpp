#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/RightMoves.h"

namespace tour {

using visit::Visit;

namespace {

const std::vector<Step> STEPS = {
    {"Pegs hunts pirate penguins", signInAndOpen<common::SpellingGameConsts::ID_SNAP>},
    {"Two words are compared",
     [](Visit& visit) {
       visit.tap(OK);
       spelling::awaitPair(visit.child(), false);
       visit.child().wait(500);
     }},
    {"Bacon laughs when they are not the same",
     [](Visit& visit) {
       visit.tap("SnapButton");
       visit.child().wait(400);
     }},
    {"The same words catch him",
     [](Visit& visit) {
       spelling::snap(visit.child());
       visit.child().wait(350);
     }},
    {"After ten catches there is a trophy",
     [](Visit& visit) {
       for (int caught = 1; caught < 10; ++caught) spelling::snap(visit.child());
       awaitTrophy(visit);
     }},
};

}  // namespace

static const Entry entry({.name = "WordSnap", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
