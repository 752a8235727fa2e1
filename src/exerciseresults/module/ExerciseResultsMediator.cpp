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

ExerciseResultsMediator::ExerciseResultsMediator(common::QMView* view) : QMMediator(NAME, view) {
  relay(ExerciseEvent::RESULT_QUIT_EXERCISE, F::EXIT_MODULE);
  relay(ExerciseEvent::RESULT_REPEAT_EXERCISE, F::REPEAT_EXERCISE);
  relay(ExerciseEvent::RESULT_PRIZE_WHEEL, F::LOAD_PRIZE_WHEEL_MODULE);
  on(F::LOAD_ASSETS_SUCCESS, [this] { this->view<ExerciseResultsShell>()->playTrophyVocal(); });
}

void ExerciseResultsMediator::onRegister() {
  QMMediator::onRegister();
  view<ExerciseResultsShell>()->setup();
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

}  // namespace exerciseresults
