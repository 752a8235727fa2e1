#include "app1/launcher/view/mediators/FreeLearningMenuMediator.h"

#include "app1/launcher/App1LauncherFacade.h"
#include "app1/launcher/view/mediators/App1LauncherMediator.h"
#include "common/consts/PopupConsts.h"

namespace launcher {

using F = App1LauncherFacade;

void FreeLearningMenuMediator::onRegister() {
  QMMediator::onRegister();
  view<FreeLearningMenuView>()->setupMe();
  // The menu comes with a new one.
  sendNotification(F::TOOLBAR_MAIN_HIDE);
}

std::vector<std::string> FreeLearningMenuMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMMediator::listNotificationInterests();
  interests.push_back(F::MAIN_TOOLBAR_BACK);
  return interests;
}

void FreeLearningMenuMediator::handleNotification(const mvc::Notification& notification) {
  if (notification.name == F::MAIN_TOOLBAR_BACK) return onMenuBackBtn();
  QMMediator::handleNotification(notification);
}

void FreeLearningMenuMediator::onMenuBackBtn() {
  // The launcher may just have replaced the menu; and a module that still loads above it has its own way back.
  const auto* launcher = dynamic_cast<App1LauncherMediator*>(facade()->retrieveMediator(App1LauncherMediator::NAME));
  if (view() && !launcher->isModuleShown())
    sendNotification(F::SHOW_QUERY_POPUP, common::PopupConsts::LOGOUT_USER_QUERY);
}

}  // namespace launcher
