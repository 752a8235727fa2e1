/*
 * Passes on the result held in the shared exercise record and then disposes of the proxy. If the
 * record has a custom list, the score goes out as a notification; otherwise it is stored as an
 * accomplishment, with time, report and hints, before the event that announces it.
 */
#include "spelling/proxies/SpellingReportSenderProxy.h"

#include "common/records/AccomplishmentVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "spelling/module/SpellingModuleFacade.h"

namespace spelling {

void SpellingReportSenderProxy::sendReport() {
  const auto& exercise = common::SharedMasterExerciseVO::getInstance();
  // Counts what was marked, not the length of the list: 7 right and 2 wrong give 9.
  const int outOf = exercise.correctCount + exercise.wrongCount;
  if (!exercise.custom_spelling().empty()) {
    sendNotification(SpellingModuleFacade::CUSTOM_SPELLING_SAVE_SCORE,
                     stage::Record{{"correct", exercise.correctCount},
                                   {"outOf", outOf},
                                   {"csListId", exercise.customSpellingListId},
                                   {"gameId", exercise.spellingGameId}});
  } else {
    common::AccomplishmentVO::getInstance().addExerciseResultAccomplishment(
        exercise.correctCount, outOf, exercise.totalSeconds, exercise.generateReportStr(),
        exercise.numOfHintsUsed());
    sendAccomplishmentEvent(exercise.exercise_key, common::AccomplishmentConsts::TYPE_EXERCISE);
  }
  dispose();
}

}  // namespace spelling
