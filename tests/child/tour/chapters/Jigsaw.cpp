#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/RightMoves.h"

namespace tour {

using visit::Visit;

namespace {

void solve(Visit& visit) {
  spelling::joinPlanks(visit.child(), word());
  visit.child().wait(2000);
}

const std::vector<Step> STEPS = {
    {"Pegs wants to get across", signInAndOpen<common::SpellingGameConsts::ID_JIGSAW>},
    {"The words lie cut in two", begin},
    {"Two planks wait to be marked",
     [](Visit& visit) {
       visit.tap("JigsawPlank0");
       visit.tap("JigsawPlank11");
       visit.child().wait(700);
     }},
    {"They don't belong together",
     [](Visit& visit) {
       visit.tap("MarKBtn");
       visit.child().wait(400);
     }},
    {"Two others do",
     [](Visit& visit) {
       visit.child().wait(1200);
       spelling::joinPlanks(visit.child(), word());
       visit.child().wait(500);
     }},
    {"Half of the bridge stands",
     [](Visit& visit) {
       visit.child().wait(1500);
       while (exercise().currentQuestionIndex < 5) solve(visit);
     }},
    {"Now all of it",
     [](Visit& visit) {
       while (!isLastQuestion()) solve(visit);
       solve(visit);
     }},
    {"There is a trophy", awaitTrophy},
};

}  // namespace

static const Entry entry({.name = "Jigsaw", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
