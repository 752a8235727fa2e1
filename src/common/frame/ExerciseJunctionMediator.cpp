#include "common/frame/ExerciseJunctionMediator.h"

#include "common/frame/QMModuleFacade.h"
#include "common/frame/pipes/PipeAwareModuleConsts.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "stage/time/Clock.h"

namespace common {

using P = PipeAwareModuleConsts;

ExerciseJunctionMediator::ExerciseJunctionMediator(std::string junctionMediatorName, const Names& names,
                                                   const Requests& requests)
    : QMModuleJunctionMediator(std::move(junctionMediatorName), names), startMessage_(names.startMessage) {
  addOutgoing({requests.hideToolbarMain, P::M2S_HIDE_TOOLBAR_MAIN, nullptr});
  addOutgoing({requests.loadExerciseResultsModule, P::M2S_LOAD_EXERCISE_RESULTS_MODULE, nullptr});
}

void ExerciseJunctionMediator::handlePipeMessage(const mvc::PipeMessage& message) {
  if (message.type == startMessage_) {
    SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
    exercise.exerciseAnalyticsTimeStamp = std::to_string(stage::Clock::instance().wallTime());
    sendNotification(QMFacade::SEND_EXERCISE_ANALYTICS_EVENT, exercise.analyticsEvent());
  }
  QMModuleJunctionMediator::handlePipeMessage(message);
}

void ExerciseJunctionMediator::exitModule() {
  sendNotification(QMFacade::SEND_EXERCISE_ANALYTICS_EVENT,
                   SharedMasterExerciseVO::getInstance().analyticsEvent(ExerciseAnalyticsEvent::BACK));
  QMModuleJunctionMediator::exitModule();
}

}  // namespace common
