#include "child/tour/Exercise.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/RightMoves.h"

namespace tour {

using visit::Visit;

namespace {

void typeWord(Visit& visit) {
  const std::size_t letters = word().size();
  for (std::size_t i = 0; i < letters; ++i) spelling::typeLetter(visit.child());
}

const std::vector<Step> STEPS = {
    {"There is a treasure behind the waterfall",
     signInAndOpen<common::SpellingGameConsts::ID_WORD_BUILDER_2>},
    {"A statue rises for each letter",
     [](Visit& visit) {
       visit.tap(OK);
       visit.child().wait(2500);
     }},
    {"A wrong letter is refused",
     [](Visit& visit) {
       visit.child().type("-");
       visit.child().wait(300);
     }},
    {"The right one stays",
     [](Visit& visit) {
       visit.child().wait(500);
       spelling::typeLetter(visit.child());
       visit.child().wait(300);
     }},
    {"With the last one the statues sink",
     [](Visit& visit) {
       const int question = exercise().currentQuestionIndex;
       for (std::size_t i = 1; i < word().size(); ++i) spelling::typeLetter(visit.child());
       visit.child().wait(300);
       if (exercise().currentQuestionIndex != question)
         throw std::runtime_error("the next word came too soon");
     }},
    {"All words are spelled",
     [](Visit& visit) {
       while (!isLastQuestion()) {
         visit.child().wait(1500);
         typeWord(visit);
       }
       visit.child().wait(500);
     }},
    {"There is a trophy", awaitTrophy},
};

}  // namespace

static const Entry entry({.name = "WordBuilder2", .steps = STEPS, .alsoOnTablet = true});

}  // namespace tour
