#pragma once

#include "common/frame/QMModule.h"
#include "common/widgets/popups/SpellingProgressPopup.h"
#include "spelling/toolbars/SpellingToolbarView.h"

namespace spelling {

// The main object of the spelling module. It plays one exercise, the one that the exercise record names:
// first its loading popup stands before the launcher's menu, then the exercise with its toolbar takes the
// menu's place.
class SpellingModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "SpellingModule";

  // Lobby events
  static constexpr const char* LOAD_EXERCISE_ASSETS = "SpellingModule.loadExerciseAssets";
  static constexpr const char* REGISTER_EXERCISE_TOOLBAR_MEDIATOR =
      "SpellingModule.registerExerciseToolbarMediator";
  // There is no such game.
  static constexpr const char* EXERCISE_IS_MISSING = "SpellingModule.exerciseIsMissing";

  SpellingModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;
  // A part from 0 to 1.
  void updateExerciseProgressLoader(double progress);
  // All sounds are there.
  void loadExercise();
  // The toolbar comes up with the exercise's pictures, whichever of the two is ready first.
  void onExercisePicturesReady();
  bool isPlaying() const override;

  SpellingToolbarView* curExerciseToolbarView() const { return curExerciseToolbarView_; }

 protected:
  void setupFacade() override;
  void readStartData(const stage::Value& pageParameters) override;
  void createHolders() override;
  void clearHolders() override;

 private:
  void createExerciseToolbar();
  void showExerciseToolbarViewIfAllowed();
  void onCancelAssetLoad();

  common::PopupSlot spellingProgressPopup_;
  stage::Ref<stage::Container> exerciseToolbarHolder_;
  stage::Ref<SpellingToolbarView> curExerciseToolbarView_;
  bool picturesAreReady_ = false;
};

}  // namespace spelling
