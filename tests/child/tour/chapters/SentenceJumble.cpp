#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/RightMoves.h"

namespace tour {

using visit::Visit;

namespace {

void tapWord(Visit& visit, bool isRight = true) {
  spelling::tapNextWord(visit.child(), exercise().currentSentence, isRight);
  visit.child().wait(200);
}

bool isAsking(Visit& visit) { return visit.sees("LargeTextAsset"); }

const std::vector<Step> STEPS = {
    {"The Oracle has a sentence for Bodan", signInAndOpen<common::SpellingGameConsts::ID_SENTENCE_JUMBLE>},
    {"Its words lie among others", begin},
    {"One comes later or never, the next one is right",
     [](Visit& visit) {
       tapWord(visit, false);
       tapWord(visit);
     }},
    {"The sentence is read back",
     [](Visit& visit) {
       while (isAsking(visit)) tapWord(visit);
       visit.child().wait(1000);
     }},
    {"All sentences are found",
     [](Visit& visit) {
       while (!visit.sees(QUIT_RESULTS)) {
         if (isAsking(visit)) tapWord(visit);
         visit.child().wait(100);
       }
     }},
    {"There is a trophy", awaitTrophy},
};

}  // namespace

static const Entry entry({.name = "SentenceJumble", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
