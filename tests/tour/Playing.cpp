/*
 * Plays the spelling games through the visit. The answers and the end of a game come from the
 * shared exercise record, not from the screen, so a loop here ends when that record says the last
 * question is current.
 */
#include "tour/Playing.h"

#include "stage/input/Keys.h"

namespace tour {

namespace {

constexpr const char* OK = "OkBtnAsset";

}  // namespace

const common::SharedMasterExerciseVO& exercise() { return common::SharedMasterExerciseVO::getInstance(); }
const std::string& word() { return exercise().currentCorrectAnswer; }

bool isLastQuestion() {
  // The index counts from 0: of 10 questions, index 9 is the last, as 9 + 1 == 10.
  return exercise().currentQuestionIndex + 1 == static_cast<int>(exercise().number_of_questions);
}

void playStaticWords(visit::Visit& visit) {
  visit.tap(OK);
  while (!isLastQuestion()) {
    visit.child().wait(1200);
    visit.tap(word());
  }
}

void playSpellThisWord(visit::Visit& visit) {
  visit.tap(OK);
  for (bool isLast = false; !isLast;) {
    visit.awaitObject("key_m");
    visit.child().wait(600);
    // Asked before the word is entered, because RETURN moves the exercise on. Asked afterwards,
    // the second to last answer would already end the loop and the last word would stay untyped.
    isLast = isLastQuestion();
    visit.child().type(word());
    visit.child().key(stage::keys::RETURN);
    visit.child().wait(3000);
  }
}

void awaitTrophy(visit::Visit& visit) {
  visit.awaitObject(QUIT_RESULTS);
  visit.child().wait(2000);
  while (visit.sees(OK)) {
    visit.tap(OK);
    visit.child().wait(500);
  }
  visit.child().wait(1000);
}

}  // namespace tour
