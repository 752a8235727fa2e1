#pragma once

#include "app1/launcher/view/components/menus/FreeLearningMenuView.h"
#include "common/core/QMMediator.h"

namespace launcher {

// Follows the learning menu, and takes the toolbar's back button while it is shown.
class FreeLearningMenuMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "FreeLearningMenuMediator";

  explicit FreeLearningMenuMediator(const stage::Ref<common::QMView>& menu) : QMMediator(NAME, menu) {}

  void onRegister() override;
  std::vector<std::string> listNotificationInterests() const override;
  void handleNotification(const mvc::Notification& notification) override;

 private:
  void onMenuBackBtn();
};

}  // namespace launcher
