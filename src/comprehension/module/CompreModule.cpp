/*
 * Runs the module for question exercises, from its start parameters to the view of the exercise.
 * The parameters are copied into records that the rest of the program shares. When startup is
 * complete, the loading popup opens and the view is created behind it; progress and marking then
 * reach the popups through the public methods.
 */
#include "comprehension/module/CompreModule.h"

#include "common/records/SharedMasterExerciseVO.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/tools/BooleanTool.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "common/widgets/popups/ComprehensionMarkingQuestionPopup.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "comprehension/exercise/CompreView.h"
#include "comprehension/module/CompreModuleFacade.h"
#include "comprehension/popups/ComprehensionProgressPopup.h"

namespace comprehension {

using common::CompreModuleVO;
using common::QMRequestConsts;

void CompreModule::loadFonts() {
  QMModule::loadFonts();
  common::ComprehensionFonts();
}

void CompreModule::setupFacade() { startCore<CompreModuleFacade>(CompreModuleFacade::KEY); }

void CompreModule::readStartData(const stage::Value& pageParameters) {
  CompreModuleVO& exercise = CompreModuleVO::getInstance();
  exercise.resourceID = pageParameters.get("resourceId").text();
  exercise.isPreview = common::BooleanTool::toBoolean(pageParameters.get("is_preview"));
  takeServer(QMRequestConsts::QUARTZ_CURRENT_SERVER, pageParameters.get("host").text());
  // Without a resource in the parameters, the type that was set before stays in force.
  if (const std::string& type = pageParameters.get("resource").text(); !type.empty())
    QMRequestConsts::QUARTZ_CURRENT_RESOURCE_TYPE = type;
  common::SharedMasterExerciseVO::getInstance().exercise_key = pageParameters.get("exercise_key").text();
  scaleRatio = pageParameters.get("scaleRatio").toNumber();
}

void CompreModule::startupDataProcessComplete() {
  // Set ahead of the base class's step, so that the flag already holds while that runs.
  optOutOfClearParentViews = true;
  QMModule::startupDataProcessComplete();
  progressPopup_.open(stage::make<ComprehensionProgressPopup>(), popupHolder)
      ->addEventListener(ComprehensionProgressPopup::CANCEL_ASSET_LOAD, this,
                         &CompreModule::onCancelAssetLoad);
  // The record is reset before the view is made, so the view starts from a fresh one.
  CompreModuleVO::getInstance().resetVO();
  createCurView(stage::make<CompreView>());
}

// The module's own popups are cleared before the base class clears the holders.
void CompreModule::clearHolders() {
  progressPopup_.clear();
  markingPopup_.clear();
  QMModule::clearHolders();
}

void CompreModule::updateExerciseProgressLoader(double progress) {
  // Progress can arrive when the loading popup is no longer open. The cast then gives null and the
  // report is dropped.
  if (auto* popup = dynamic_cast<ComprehensionProgressPopup*>(progressPopup_.popup()))
    popup->updateProgress(progress);
}

void CompreModule::onCancelAssetLoad() {
  clearComprehensionProgressPopup();
  cancelAssetLoading();
}

void CompreModule::showMarkingQuestionPopup() {
  markingPopup_.open(stage::make<common::ComprehensionMarkingQuestionPopup>(), popupHolder);
}

}  // namespace comprehension
