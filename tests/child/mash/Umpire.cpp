#include "child/mash/Umpire.h"

#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/events/ExerciseEvent.h"

namespace mash {

Umpire::Umpire(stage::Stage& stage) {
  stage.addEventListener(common::ExerciseEvent::SHOW_RESULTS, this, &Umpire::onEnd);
}

void Umpire::onEnd() {
  ++ends_;
  const auto& exercise = common::SharedMasterExerciseVO::getInstance();
  if (exercise.exerciseAnalyticsTimeStamp == lastBegin_) report("it has ended twice");
  lastBegin_ = exercise.exerciseAnalyticsTimeStamp;
  const int questions = static_cast<int>(exercise.number_of_questions);
  if (exercise.currentQuestionIndex + 1 != questions)
    report("it has ended at question " + std::to_string(exercise.currentQuestionIndex + 1) + " of " +
           std::to_string(questions));
  if (exercise.correctCount + exercise.wrongCount < questions)
    report(std::to_string(exercise.correctCount) + " right and " + std::to_string(exercise.wrongCount) +
           " wrong answers to " + std::to_string(questions) + " questions");
}

void Umpire::report(const std::string& fault) {
  if (fault_.empty())
    fault_ =
        "Game " + std::to_string(common::SharedMasterExerciseVO::getInstance().spellingGameId) + ": " + fault;
}

}  // namespace mash
