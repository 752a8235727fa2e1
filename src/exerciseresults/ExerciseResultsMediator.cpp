#include "exerciseresults/ExerciseResultsMediator.h"

#include "common/records/FlashVarsVO.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/records/UserVO.h"
#include "common/tools/TrophyAssignmentTool.h"
#include "common/tools/consts/FileConsts.h"
#include "common/tools/consts/SoundConsts.h"
#include "common/tools/events/ExerciseEvent.h"
#include "common/tools/files/QMFileAssetGenerator.h"
#include "common/widgets/SecondTap.h"
#include "exerciseresults/ExerciseResultsModuleFacade.h"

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
  // It comes by itself, while the child may still be tapping at the last word.
  common::SecondTap::ignoreEverywhere(view()->stage());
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
