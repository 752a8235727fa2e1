#include "tour/Playing.h"

namespace tour {

namespace {

constexpr const char* OK = "OkBtnAsset";

}  // namespace

const common::SharedMasterExerciseVO& exercise() { return common::SharedMasterExerciseVO::getInstance(); }
const std::string& word() { return exercise().currentCorrectAnswer; }

bool isLastQuestion() {
  return exercise().currentQuestionIndex + 1 == static_cast<int>(exercise().number_of_questions);
}

void playStaticWords(visit::Visit& visit) {
  visit.tap(OK);
  while (!isLastQuestion()) {
    visit.child().wait(1200);
    visit.tap(word());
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
