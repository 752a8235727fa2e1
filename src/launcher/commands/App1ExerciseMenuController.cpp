#include "launcher/commands/App1ExerciseMenuController.h"

#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/ExerciseConsts.h"
#include "launcher/App1LauncherFacade.h"

namespace launcher {

namespace {

using F = App1LauncherFacade;
using common::ExerciseConsts;

struct Way {
  const char* scoreType;
  const char* notification;
};

constexpr Way WAYS[] = {
    {ExerciseConsts::FREE_LEARNING, F::LOAD_FREE_LEARNING_MENU},
    {ExerciseConsts::ASSIGNED_TASK, F::LOAD_TASK_MODULE},
    {ExerciseConsts::CUSTOM_SPELLING, F::LOAD_CUSTOM_SPELLING_MODULE},
};

}  // namespace

void App1ExerciseMenuController::execute(const mvc::Notification&) {
  const std::string& scoreType = common::SharedMasterExerciseVO::getInstance().scoreType;
  for (const Way& way : WAYS)
    if (scoreType == way.scoreType) return sendNotification(way.notification);
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                          stage::Record{{"scoreType", scoreType}});
}

}  // namespace launcher
