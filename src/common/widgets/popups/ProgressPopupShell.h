#pragma once

#include "common/widgets/popups/PopupShell.h"
#include "common/widgets/popups/ProgressBarComponent.h"

namespace common {

// Stands while a module loads its files. Cancel sends CANCEL_ASSET_LOAD and closes the popup; at the end of
// the loading its module takes it away.
class ProgressPopupShell : public PopupShell {
 public:
  static constexpr const char* CANCEL_ASSET_LOAD = "ProgressPopupShell.cancelAssetLoad";

  // A part from 0 to 1.
  void updateProgress(double percent);

 protected:
  explicit ProgressPopupShell(bool requiresProgressBar = true) : requiresProgressBar_(requiresProgressBar) {}

  void buildStage() override;
  // Subclasses add what moves while the child waits.
  virtual void createComponents();
  void onButtonClick(stage::Event& event) override;

  // The picture that tells what is loading, and how far down it stands.
  virtual const char* loadingLabelAsset() const { return "LoadingLabel"; }
  virtual double untranslatedLoadingLabelYPos() const { return 184; }

 private:
  bool requiresProgressBar_;
  stage::Ref<ProgressBarComponent> progressBar_;
};

}  // namespace common
