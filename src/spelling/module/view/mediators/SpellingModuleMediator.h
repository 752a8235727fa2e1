#pragma once

#include "common/core/QMModuleMediator.h"
#include "spelling/module/view/components/SpellingModule.h"

namespace spelling {

// Follows the loading of the exercise, and registers the mediators of its two screens.
class SpellingModuleMediator : public common::QMModuleMediator {
 public:
  explicit SpellingModuleMediator(const stage::Ref<SpellingModule>& module);

  void onRegister() override;
  std::vector<std::string> listNotificationInterests() const override;
  void handleNotification(const mvc::Notification& notification) override;

 protected:
  std::vector<Screen> screens() const override;
  void onCancelAssetLoading() override;
  void handlePopupYesClick(const std::string& popupText) override;
  void handlePopupOkClick(const std::string& popupText) override;

 private:
  void registerExerciseToolbarMediator();
  void abortListLoading();
};

}  // namespace spelling
