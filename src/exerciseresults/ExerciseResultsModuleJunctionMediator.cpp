#include "exerciseresults/ExerciseResultsModuleJunctionMediator.h"

#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/SubjectConsts.h"
#include "exerciseresults/ExerciseResultsModuleFacade.h"

namespace exerciseresults {

using F = ExerciseResultsModuleFacade;
using P = common::PipeAwareModuleConsts;
using common::SubjectConsts;

ExerciseResultsModuleJunctionMediator::ExerciseResultsModuleJunctionMediator()
    : QMModuleJunctionMediator(NAME, {P::S2M_EXERCISE_RESULTS_MODULE_SEND_STARTUP_DATA,
                                      F::STARTUP_DATA_RECEIVED, P::M2S_EXIT_EXERCISE_RESULTS_MODULE}) {
  addOutgoing({F::REPEAT_EXERCISE, P::M2S_REPEAT_EXERCISE, nullptr});
  addOutgoing({F::LOAD_PRIZE_WHEEL_MODULE, P::M2S_LOAD_PRIZE_WHEEL_MODULE, nullptr});
}

void ExerciseResultsModuleJunctionMediator::handlePipeMessage(const mvc::PipeMessage& message) {
  if (message.type == P::S2M_EXERCISE_RESULTS_MODULE_SEND_STARTUP_DATA) sendExerciseAnalyticsEvent();
  QMModuleJunctionMediator::handlePipeMessage(message);
}

void ExerciseResultsModuleJunctionMediator::sendExerciseAnalyticsEvent() {
  const auto& exercise = common::SharedMasterExerciseVO::getInstance();
  const std::string& subject = exercise.subject;
  if (!SubjectConsts::isSpelling(subject) && !SubjectConsts::isOnQuestionServer(subject))
    return common::QMLogger::error(common::QMError("Could not find subject for Exercise Analytics"),
                                   stage::Record{{"subject", subject}});

  const double accuracy = common::SharedExerciseResultsVO::getInstance().accuracy;
  sendNotification(F::SEND_EXERCISE_ANALYTICS_EVENT, exercise.analyticsEvent(stage::numberText(accuracy)));
}

}  // namespace exerciseresults
