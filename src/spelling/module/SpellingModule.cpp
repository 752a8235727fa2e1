#include "spelling/module/SpellingModule.h"

#include "common/records/FlashVarsVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/SubjectConsts.h"
#include "spelling/module/SpellingGameClassNameRetriever.h"
#include "spelling/module/SpellingModuleFacade.h"

namespace spelling {

using common::FlashVarsVO;
using common::QMLogger;
using common::SharedMasterExerciseVO;
using common::SubjectConsts;

namespace {

stage::Ref<SpellingShell> makeExercise(const SharedMasterExerciseVO& chosen) {
  if (SubjectConsts::isSpelling(chosen.subject))
    return SpellingGameClassNameRetriever::retrieveClass(chosen.spellingGameId);
  QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                  stage::Record{{"subject", chosen.subject}});
  return nullptr;
}

stage::Value readWordList(const std::string& json) {
  try {
    return common::QMJson::parse(json);
  } catch (const stage::JsonError& fault) {
    QMLogger::error(common::QMError("The word list cannot be read"), stage::Record{{"info", fault.what()}});
    return {};
  }
}

}  // namespace

void SpellingModule::setupFacade() { startCore<SpellingModuleFacade>(SpellingModuleFacade::KEY); }

void SpellingModule::readStartData(const stage::Value& pageParameters) {
  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  exercise.spellingGameId = pageParameters.get("gameId").toInteger();
  exercise.spellingListId = pageParameters.get("spellingListId").toInteger();
  exercise.subject =
      SubjectConsts::translateFromServerSubjectNameToAppSubjectName(pageParameters.get("subject").toText());
  exercise.exercise_key = pageParameters.get("exercise_key").text();
  if (pageParameters.has("JSON"))
    exercise.setCustom_spelling(readWordList(pageParameters.get("JSON").toText()));
}

void SpellingModule::createHolders() {
  QMModule::createHolders();
  exerciseToolbarHolder_ = stage::make<stage::Container>();
  addChildAt(exerciseToolbarHolder_, childIndex(popupHolder));
}

void SpellingModule::clearHolders() {
  spellingProgressPopup_.clear();
  clearSingleHolder(exerciseToolbarHolder_);
  QMModule::clearHolders();
}

void SpellingModule::startupDataProcessComplete() {
  optOutOfClearParentViews = true;
  QMModule::startupDataProcessComplete();
  spellingProgressPopup_.open(stage::make<common::SpellingProgressPopup>(), popupHolder)
      ->addEventListener(common::SpellingProgressPopup::CANCEL_ASSET_LOAD, this,
                         &SpellingModule::onCancelAssetLoad);
  // Its background is in the cache of pictures when the sounds are there.
  if (const auto exercise = makeExercise(SharedMasterExerciseVO::getInstance())) exercise->drawAhead();
  sendLobbyEvent(LOAD_EXERCISE_ASSETS);
}

void SpellingModule::updateExerciseProgressLoader(double progress) {
  if (auto* popup = dynamic_cast<common::SpellingProgressPopup*>(spellingProgressPopup_.popup()))
    popup->updateProgress(progress);
}

void SpellingModule::onCancelAssetLoad() {
  spellingProgressPopup_.clear();
  cancelAssetLoading();
}

void SpellingModule::loadExercise() {
  const stage::Ref<SpellingShell> exercise = makeExercise(SharedMasterExerciseVO::getInstance());
  if (!exercise) return sendLobbyEvent(EXERCISE_IS_MISSING);
  clearViewsFromParentLauncher();
  createCurView(exercise);
  createExerciseToolbar();
}

void SpellingModule::createExerciseToolbar() {
  curExerciseToolbarView_ = stage::make<SpellingToolbarView>();
  curExerciseToolbarView_->setVisible(false);
  curExerciseToolbarView_->setFlashVarsVO(FlashVarsVO::getInstance());
  exerciseToolbarHolder_->addChild(curExerciseToolbarView_);
  sendLobbyEvent(REGISTER_EXERCISE_TOOLBAR_MEDIATOR);
  showExerciseToolbarViewIfAllowed();
}

void SpellingModule::onExercisePicturesReady() {
  spellingProgressPopup_.clear();
  picturesAreReady_ = true;
  showExerciseToolbarViewIfAllowed();
}

void SpellingModule::showExerciseToolbarViewIfAllowed() {
  if (picturesAreReady_ && curExerciseToolbarView_) curExerciseToolbarView_->setVisible(true);
}

bool SpellingModule::isPlaying() const {
  const auto* exercise = dynamic_cast<const SpellingShell*>(curView());
  return exercise && exercise->isPlaying();
}

}  // namespace spelling
