#include "common/records/AccomplishmentDataSenderProxy.h"

#include "common/records/AccomplishmentVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/records/UserVO.h"
#include "common/records/requests/AccomplishmentDataRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"

namespace common {

namespace {

void keepResults(const stage::Value& results) {
  SharedExerciseResultsVO& kept = SharedExerciseResultsVO::getInstance();
  kept.clearVO();
  kept.accuracy = results.get("score").toNumber();
  kept.totalSeconds = results.get("time").toNumber();
  kept.creditsEarned = results.get("credits").toNumber();
  kept.pointsEarned = results.get("points").toNumber();
  kept.trophyEarned = results.get("trophy").text();
  kept.showPrizeWheel = results.get("prize_wheel").text() == "show";
  kept.numOfHintsUsed = results.get("hints").toInteger();
}

}  // namespace

void AccomplishmentDataSenderProxy::sendAccomplishment(const AccomplishmentEvent& event) {
  if (UserVO::getInstance().id() == 0) return sendNotification(QMNotifications::SEND_ACCOMPLISHMENT_SUCCESS);
  const auto request = stage::make<AccomplishmentDataRequest>(event);
  AccomplishmentVO::getInstance().clearVO();
  if (FlashVarsVO::getInstance().isDevelopmentHTML()) {
    sendNotification(QMNotifications::SHOW_TIP_POPUP, PopupConsts::DEVELOPMENT_HTML_ACCOMPLISHMENT_TIP);
    return sendNotification(QMNotifications::SEND_ACCOMPLISHMENT_SUCCESS);
  }

  sendNotification(QMNotifications::SHOW_SAVING_POPUP, PopupConsts::SAVING_DATA_MSG);
  send(request, {.onSuccess = {this, &AccomplishmentDataSenderProxy::read},
                 .error = QMError("Error Sending Accomplishment"),
                 .popupText = PopupConsts::ACCOMPLISHMENT_DATA_SEND_ERROR,
                 .retryText = PopupConsts::RESULT_NOT_SAVED_YET_ALERT});
}

void AccomplishmentDataSenderProxy::read(const APIRequest& answer) {
  const stage::Value reply = answerTo(answer);
  sendNotification(QMNotifications::HIDE_SAVING_POPUP);

  bool hasExerciseResults = false;
  for (const stage::Value& award : reply.get("awards").items()) {
    if (!award.get("exercise_results").isRecord()) continue;
    keepResults(award.get("exercise_results"));
    hasExerciseResults = true;
  }
  earn(answer);

  // The awards come up when the error has been answered.
  if (reply.get("errors").size() > 0) {
    showError(PopupConsts::ACCOMPLISHMENT_DATA_SEND_ERROR);
  } else {
    sendNotification(QMNotifications::SEND_ACCOMPLISHMENT_SUCCESS);
    if (AccomplishmentVO::getInstance().hasAwardsRemaining())
      sendNotification(QMNotifications::SHOW_AWARD_SUCCESS_POPUP);
  }
  if (hasExerciseResults) sendNotification(QMNotifications::EXERCISE_SEND_REPORT_SUCCESS);
}

}  // namespace common
