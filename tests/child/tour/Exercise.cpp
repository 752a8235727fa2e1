/*
 * Plays spelling games with the right word, which is read from the shared exercise record, and
 * then clears the way to the results.
 */
#include "child/tour/Exercise.h"

#include "stage/input/Keys.h"

namespace tour {

using visit::Visit;

const common::SharedMasterExerciseVO& exercise() { return common::SharedMasterExerciseVO::getInstance(); }
const std::string& word() { return exercise().currentCorrectAnswer; }

bool isLastQuestion() {
  // The index counts from 0, so of 10 questions the last has index 9.
  return exercise().currentQuestionIndex + 1 == static_cast<int>(exercise().number_of_questions);
}

void signInAndOpen(Visit& visit, int gameId) {
  visit.signIn("mia", "otterhat");
  visit.openSpellingGame(gameId);
  visit.awaitObject(OK);
  visit.child().wait(500);
}

void begin(Visit& visit) {
  visit.tap(OK);
  visit.child().wait(500);
}

void playStaticWords(Visit& visit) {
  visit.tap(OK);
  while (!isLastQuestion()) {
    visit.child().wait(1200);
    visit.tap(word());
  }
}

void playSpellThisWord(Visit& visit) {
  visit.tap(OK);
  for (bool isLast = false; !isLast;) {
    visit.awaitObject("key_m");
    visit.child().wait(600);
    // Asked before the word is sent, since the record may move on to the next question during the
    // wait.
    isLast = isLastQuestion();
    visit.child().type(word());
    visit.child().key(stage::keys::RETURN);
    visit.child().wait(3000);
  }
}

void awaitTrophy(Visit& visit) {
  const auto takeAwards = [&] {
    for (int awards = 0; visit.sees(OK); ++awards) {
      if (awards > 20) throw std::runtime_error("the awards don't end");
      visit.tap(OK);
      visit.child().wait(500);
    }
  };
  // Awards can hide the results, so they are taken in each round, for 20 rounds at most.
  for (int seconds = 0; !visit.sees(QUIT_RESULTS) && seconds < 20; ++seconds) {
    takeAwards();
    visit.child().wait(1000);
  }
  visit.awaitObject(QUIT_RESULTS);
  visit.child().wait(2000);
  // Another award may have come up over the trophy meanwhile.
  takeAwards();
  visit.child().wait(1000);
}

}  // namespace tour
