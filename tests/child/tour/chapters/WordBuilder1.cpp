#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/RightMoves.h"

namespace tour {

using visit::Visit;

namespace {

// Until the cards lie in their row, and the first letter is shown.
void awaitCards(Visit& visit) { visit.child().wait(200 * static_cast<double>(word().size()) + 1300); }

void placeLetters(Visit& visit, std::size_t alreadyPlaced = 0) {
  const std::size_t letters = word().size();
  for (std::size_t i = alreadyPlaced; i < letters; ++i) {
    spelling::tapCard(visit.child());
    visit.child().wait(1300);
  }
}

const std::vector<Step> STEPS = {
    {"The Visionary has dealt her cards", signInAndOpen<common::SpellingGameConsts::ID_WORD_BUILDER_1>},
    {"The letters of the word lie face down",
     [](Visit& visit) {
       visit.tap(OK);
       awaitCards(visit);
     }},
    {"A wrong place shakes its card",
     [](Visit& visit) {
       spelling::tapCard(visit.child(), false);
       visit.child().wait(300);
     }},
    {"On its place a letter stays",
     [](Visit& visit) {
       visit.child().wait(700);
       spelling::tapCard(visit.child());
       visit.child().wait(1300);
     }},
    {"The word is complete",
     [](Visit& visit) {
       placeLetters(visit, 1);
       visit.child().wait(300);
     }},
    {"All words are complete",
     [](Visit& visit) {
       while (!isLastQuestion()) {
         // The cards of the word before go back first.
         visit.child().wait(4000);
         awaitCards(visit);
         placeLetters(visit);
       }
     }},
    {"There is a trophy", awaitTrophy},
};

}  // namespace

static const Entry entry({.name = "WordBuilder1", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
