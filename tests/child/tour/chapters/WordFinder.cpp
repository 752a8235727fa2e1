#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/WordSearch.h"

namespace tour {

using spelling::WordSearch;
using visit::Visit;

namespace {

const std::vector<Step> STEPS = {
    {"Claw has lost his words", signInAndOpen<common::SpellingGameConsts::ID_WORD_FINDER>},
    {"Some letters make no word",
     [](Visit& visit) {
       visit.tap(OK);
       visit.tap(WordSearch::nameOf(0));
       visit.tap(WordSearch::nameOf(2));
       visit.child().wait(300);
     }},
    {"A word is found by its first and last letter",
     [](Visit& visit) {
       WordSearch(visit.child()).tapOn(word());
       visit.child().wait(500);
     }},
    {"All are found",
     [](Visit& visit) {
       const WordSearch search(visit.child());
       while (!isLastQuestion()) search.tapOn(word()), visit.child().wait(300);
       search.tapOn(word());
       visit.child().wait(500);
     }},
    {"There is a trophy", awaitTrophy},
};

}  // namespace

static const Entry entry({.name = "WordFinder", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
