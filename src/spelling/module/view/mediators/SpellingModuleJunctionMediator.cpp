/*
 * Carries messages between the launcher and the module and adds the statistics on the way. The
 * startup message and the exit each send an analytics event before the base class does its usual
 * work. Two further notifications are mapped to messages for the launcher.
 */
#include "spelling/module/view/mediators/SpellingModuleJunctionMediator.h"

#include "common/specialmodel/SharedMasterExerciseVO.h"
#include "common/tools/pipetools/PipeAwareModuleConsts.h"
#include "spelling/module/SpellingModuleFacade.h"
#include "stage/time/Clock.h"

namespace spelling {

using common::SharedMasterExerciseVO;
using F = SpellingModuleFacade;
using P = common::PipeAwareModuleConsts;

SpellingModuleJunctionMediator::SpellingModuleJunctionMediator()
    : QMModuleJunctionMediator(
          "SpellingModuleJunctionMediator",
          {P::S2M_SPELLING_MODULE_SEND_STARTUP_DATA, F::STARTUP_DATA_RECEIVED, P::M2S_EXIT_SPELLING_MODULE}) {
  addOutgoing({F::HIDE_TOOLBAR_MAIN, P::M2S_HIDE_TOOLBAR_MAIN, nullptr});
  addOutgoing({F::LOAD_EXERCISE_RESULTS_MODULE, P::M2S_LOAD_EXERCISE_RESULTS_MODULE, nullptr});
}

void SpellingModuleJunctionMediator::handlePipeMessage(const mvc::PipeMessage& message) {
  if (message.type == P::S2M_SPELLING_MODULE_SEND_STARTUP_DATA) {
    SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
    // The time is stored before analyticsEvent() is called, so the event is made from a record
    // that already has its new stamp.
    exercise.exerciseAnalyticsTimeStamp = std::to_string(stage::Clock::instance().wallTime());
    sendNotification(F::SEND_EXERCISE_ANALYTICS_EVENT, exercise.analyticsEvent());
  }
  QMModuleJunctionMediator::handlePipeMessage(message);
}

void SpellingModuleJunctionMediator::exitModule() {
  // The BACK event goes out first, while the module has not yet begun to leave.
  sendNotification(F::SEND_EXERCISE_ANALYTICS_EVENT, SharedMasterExerciseVO::getInstance().analyticsEvent(
                                                         common::ExerciseAnalyticsEvent::BACK));
  QMModuleJunctionMediator::exitModule();
}

}  // namespace spelling
