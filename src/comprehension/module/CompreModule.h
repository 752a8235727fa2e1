#pragma once

#include "common/frame/QMModule.h"

namespace comprehension {

// The main object of the module for exercises of questions. It plays the exercise that CompreModuleVO names:
// first its loading popup stands before the launcher's menu, then the exercise takes the menu's place.
class CompreModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "CompreModule";

  CompreModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;
  // A part from 0 to 1.
  void updateExerciseProgressLoader(double progress);
  void clearComprehensionProgressPopup() { progressPopup_.clear(); }
  void showMarkingQuestionPopup();
  void hideMarkingQuestionPopup() { markingPopup_.clear(); }

 protected:
  void loadFonts() override;
  void setupFacade() override;
  void readStartData(const stage::Value& pageParameters) override;
  void clearHolders() override;

 private:
  void onCancelAssetLoad();

  common::PopupSlot progressPopup_;
  common::PopupSlot markingPopup_;
};

}  // namespace comprehension
