#include "common/widgets/popups/ProgressPopupShell.h"

namespace common {

void ProgressPopupShell::buildStage() {
  PopupShell::buildStage();
  createComponents();
}

void ProgressPopupShell::createComponents() {
  createButton("CancelButton", art("CancelBtnAsset"), 280, 260);
  if (requiresProgressBar_) {
    progressBar_ =
        createAnimatedSprite<ProgressBarComponent>("ProgressBar", art("ProgressPopupProgressBar"), 263, 221);
  }
  createStaticSprite("LoadingLabel", art(loadingLabelAsset()), 250, untranslatedLoadingLabelYPos());
}

void ProgressPopupShell::updateProgress(double percent) {
  if (progressBar_) progressBar_->updateProgressBar(percent);
}

void ProgressPopupShell::onButtonClick(stage::Event&) {
  sendEvent(CANCEL_ASSET_LOAD);
  closePopup();
}

}  // namespace common
