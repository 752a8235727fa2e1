#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"

namespace tour {

using visit::Visit;

namespace {

const std::vector<Step> STEPS = {
    {"Peeps asks for help", signInAndOpen<common::SpellingGameConsts::ID_FLOATING_WORDS_MOVING_ALPHABETICAL>},
    {"A word that comes later is wrong",
     [](Visit& visit) {
       visit.tap(OK);
       visit.child().wait(1500);
       visit.tapText(exercise().questionsArray[9].word);
       visit.child().wait(200);
     }},
    {"The first one falls out of the sky",
     [](Visit& visit) {
       visit.tapText(word());
       visit.child().wait(500);
     }},
    {"When all are gone there is a trophy",
     [](Visit& visit) {
       while (!isLastQuestion()) {
         visit.tapText(word());
         visit.child().wait(500);
       }
       // Whoever still falls may hide it.
       visit.child().wait(4500);
       visit.tapText(word());
       awaitTrophy(visit);
     }},
};

}  // namespace

static const Entry entry({.name = "WordOrder", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
