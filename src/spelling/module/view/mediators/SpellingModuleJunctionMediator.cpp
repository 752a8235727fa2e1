#include "spelling/module/view/mediators/SpellingModuleJunctionMediator.h"

#include "common/consts/SubjectConsts.h"
#include "common/objects/ExerciseAnalyticsEvent.h"
#include "common/specialmodel/SharedMasterExerciseVO.h"
#include "common/tools/pipetools/PipeAwareModuleConsts.h"
#include "spelling/module/SpellingModuleFacade.h"
#include "stage/time/Clock.h"

namespace spelling {

using common::ExerciseAnalyticsEvent;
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
    SharedMasterExerciseVO::getInstance().exerciseAnalyticsTimeStamp =
        std::to_string(stage::Clock::instance().wallTime());
    sendExerciseAnalytics();
  }
  QMModuleJunctionMediator::handlePipeMessage(message);
}

void SpellingModuleJunctionMediator::exitModule() {
  sendExerciseAnalytics(ExerciseAnalyticsEvent::BACK);
  QMModuleJunctionMediator::exitModule();
}

void SpellingModuleJunctionMediator::sendExerciseAnalytics(const stage::Value& finishResult) {
  const SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  const auto event = stage::make<ExerciseAnalyticsEvent>(
      exercise.scoreType, exercise.subject, exercise.spellingGameId, std::to_string(exercise.spellingListId),
      exercise.exerciseAnalyticsTimeStamp, finishResult);
  if (!exercise.custom_spelling().empty()) {
    event->setSubject(common::SubjectConsts::DEX_STUDENT_SPELLING);
    event->setExeId(exercise.customSpellingListId);
  }
  sendNotification(F::SEND_EXERCISE_ANALYTICS_EVENT, event);
}

}  // namespace spelling
