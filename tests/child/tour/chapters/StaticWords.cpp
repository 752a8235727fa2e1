#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"

namespace tour {

using visit::Visit;

namespace {

const std::vector<Step> STEPS = {
    {"Crabs hold up the words", signInAndOpen<common::SpellingGameConsts::ID_FLOATING_WORDS_STATIC>},
    {"All boards can be read",
     [](Visit& visit) {
       visit.tap(OK);
       visit.child().wait(2000);
     }},
    {"A crab with another word shakes its head",
     [](Visit& visit) {
       visit.tap(exercise().questionsArray[1].word);
       visit.child().wait(200);
     }},
    {"The right one takes its board along",
     [](Visit& visit) {
       visit.child().wait(1200);
       visit.tap(word());
       visit.child().wait(500);
     }},
    {"When all have gone there is a trophy",
     [](Visit& visit) {
       while (!isLastQuestion()) {
         visit.child().wait(1200);
         visit.tap(word());
       }
       awaitTrophy(visit);
     }},
};

}  // namespace

static const Entry entry({.name = "StaticWords", .steps = STEPS, .inWindow = true});

}  // namespace tour
