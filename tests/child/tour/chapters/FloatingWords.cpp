#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"

namespace tour {

using visit::Visit;

namespace {

const std::vector<Step> STEPS = {
    {"Jellypus asks for help", signInAndOpen<common::SpellingGameConsts::ID_FLOATING_WORDS_MOVING>},
    {"A wrong bubble wobbles",
     [](Visit& visit) {
       visit.tap(OK);
       visit.child().wait(1500);
       visit.tapText(exercise().questionsArray[1].word);
       visit.child().wait(200);
     }},
    {"The right one pops",
     [](Visit& visit) {
       visit.tapText(word());
       visit.child().wait(250);
     }},
    {"When all have popped there is a trophy",
     [](Visit& visit) {
       while (!isLastQuestion()) {
         visit.child().wait(1200);
         visit.tapText(word());
       }
       awaitTrophy(visit);
     }},
};

}  // namespace

static const Entry entry({.name = "FloatingWords", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
