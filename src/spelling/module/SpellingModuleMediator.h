#pragma once

#include "common/frame/QMModuleMediator.h"
#include "spelling/module/SpellingModule.h"

namespace spelling {

// Follows the loading of the exercise, and registers the mediators of its two screens.
class SpellingModuleMediator : public common::QMModuleMediator {
 public:
  explicit SpellingModuleMediator(const stage::Ref<SpellingModule>& module);

 protected:
  std::vector<Screen> screens() const override;
  void onCancelAssetLoading() override;

 private:
  void registerExerciseToolbarMediator();
  void abortListLoading();
};

}  // namespace spelling
