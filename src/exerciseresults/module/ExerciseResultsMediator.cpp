#include "exerciseresults/module/ExerciseResultsMediator.h"

#include "common/consts/FileConsts.h"
#include "common/consts/SoundConsts.h"
#include "common/events/ExerciseEvent.h"
#include "common/specialmodel/FlashVarsVO.h"
#include "common/specialmodel/SharedExerciseResultsVO.h"
#include "common/specialmodel/UserVO.h"
#include "common/tools/TrophyAssignmentTool.h"
#include "common/tools/filetools/QMFileAssetGenerator.h"
#include "exerciseresults/module/ExerciseResultsModuleFacade.h"

namespace exerciseresults {

using F = ExerciseResultsModuleFacade;
using common::ExerciseEvent;

namespace {

struct WayOn {
  const char* event;
  const char* notification;
};

constexpr WayOn WAYS_ON[] = {
    {ExerciseEvent::RESULT_QUIT_EXERCISE, F::EXIT_MODULE},
    {ExerciseEvent::RESULT_REPEAT_EXERCISE, F::REPEAT_EXERCISE},
    {ExerciseEvent::RESULT_PRIZE_WHEEL, F::LOAD_PRIZE_WHEEL_MODULE},
};

}  // namespace

void ExerciseResultsMediator::onRegister() {
  QMMediator::onRegister();
  auto* screen = view<ExerciseResultsShell>();
  for (const WayOn& way : WAYS_ON)
    screen->addEventListener(way.event, {this, [this, way] { sendNotification(way.notification); }});
  screen->setup();
  requestTrophyFeedbackVocals();
}

void ExerciseResultsMediator::requestTrophyFeedbackVocals() {
  const std::string& trophy = common::SharedExerciseResultsVO::getInstance().trophyEarned;
  const char* voice = common::TrophyAssignmentTool::getTrophyVocalFileNameByTrophyName(trophy);
  if (!voice) return;
  const auto file = common::QMFileAssetGenerator::generateFileAsset(
      std::string(voice) + ".mp3", common::FileConsts::FILE_GROUP_FEEDBACK,
      common::UserVO::getInstance().lang(), common::FlashVarsVO::getInstance().appPath(),
      common::SoundConsts::SA_TROPHY);
  file->notifyUserIfIError = false;
  sendNotification(F::ADD_SINGLE_ASSET_TO_LOAD_QUEUE, file);
  sendNotification(F::START_ASSET_LOAD_QUEUE);
}

std::vector<std::string> ExerciseResultsMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMMediator::listNotificationInterests();
  interests.push_back(F::LOAD_ASSETS_SUCCESS);
  return interests;
}

void ExerciseResultsMediator::handleNotification(const mvc::Notification& notification) {
  if (notification.name == F::LOAD_ASSETS_SUCCESS) return view<ExerciseResultsShell>()->playTrophyVocal();
  QMMediator::handleNotification(notification);
}

}  // namespace exerciseresults
