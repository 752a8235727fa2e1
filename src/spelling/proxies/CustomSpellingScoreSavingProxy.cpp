/*
 * Posts the score of an exercise on a custom list and turns the reply into the shared results
 * record. saveScore puts up the saving popup and sends the request; onSaved, its success handler,
 * fills the record, takes the popup down and then announces the success. Accuracy, credits, points
 * and trophy come from the reply, but time and hints from the exercise record.
 */
#include "spelling/proxies/CustomSpellingScoreSavingProxy.h"

#include "common/frame/QMFacade.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "spelling/proxies/CustomSpellingScoreSavingRequest.h"

namespace spelling {

using common::PopupConsts;
using common::QMFacade;

void CustomSpellingScoreSavingProxy::saveScore(int correct, int outOf, const std::string& csListId,
                                               int gameId) {
  sendNotification(QMFacade::SHOW_SAVING_POPUP, PopupConsts::SAVING_SCORES_MSG);
  send(stage::make<CustomSpellingScoreSavingRequest>(correct, outOf, csListId, gameId),
       {.onSuccess = {this, &CustomSpellingScoreSavingProxy::onSaved},
        .error = common::QMError("CS - Saving Custom Spelling Score"),
        .popupText = PopupConsts::CUSTOM_SPELLING_SAVE_SCORE_ERROR,
        .retryText = PopupConsts::RESULT_NOT_SAVED_YET_ALERT,
        .tokenError = "CustomSpelling - JWT - Saving Custom Spelling Score"});
}

void CustomSpellingScoreSavingProxy::onSaved(const common::APIRequest& request) {
  const stage::Value reply = answerTo(request);
  common::SharedExerciseResultsVO& results = common::SharedExerciseResultsVO::getInstance();
  // Clearing has to come before the first assignment, or it would take the new values with it.
  results.clearVO();
  results.accuracy = reply.get("accuracy").toNumber();
  const auto& exercise = common::SharedMasterExerciseVO::getInstance();
  results.totalSeconds = exercise.totalSeconds;
  results.numOfHintsUsed = exercise.numOfHintsUsed();
  results.creditsEarned = reply.get("credits").toInteger();
  results.pointsEarned = reply.get("points").toInteger();
  results.trophyEarned = reply.get("trophy").text();
  const stage::Value& prizeWheel = reply.get("prize_wheel");
  // The reply may hold text or another type here. Of texts only "show" counts as yes, so an empty
  // one gives false.
  results.showPrizeWheel = prizeWheel.isText() ? prizeWheel.text() == "show" : prizeWheel.toFlag();

  sendNotification(QMFacade::HIDE_SAVING_POPUP);
  earn(request);
  sendNotification(QMFacade::EXERCISE_SEND_REPORT_SUCCESS);
}

}  // namespace spelling
