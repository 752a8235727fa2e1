#include "app1/launcher/view/mediators/ToolbarMainMediator.h"

#include "app1/launcher/App1LauncherFacade.h"
#include "app1/launcher/trackingevents/MenuTrackEvent.h"
#include "app1/launcher/view/components/toolbars/SettingsMenuComponent.h"
#include "app1/launcher/view/components/toolbars/ToolbarMainView.h"
#include "common/consts/PopupConsts.h"
#include "common/specialmodel/FlashVarsVO.h"
#include "common/tools/QMTracker.h"

namespace launcher {

using F = App1LauncherFacade;

ToolbarMainMediator::ToolbarMainMediator(const stage::Ref<ToolbarMainView>& toolbar)
    : QMMediator(NAME, toolbar, true, true) {}

void ToolbarMainMediator::onRegister() {
  QMMediator::onRegister();
  auto* toolbar = view<ToolbarMainView>();
  toolbar->setFlashVarsVO(common::FlashVarsVO::getInstance());
  toolbar->setupMe();
  toolbar->addEventListener(ToolbarMainView::EVENT_BACK_BUTTON_PRESSED, this,
                            [this] { sendNotification(F::MAIN_TOOLBAR_BACK); });
  toolbar->addEventListener(ToolbarMainView::EVENT_TASK_BUTTON_PRESSED, this, &ToolbarMainMediator::onTasks);
  toolbar->addEventListener(SettingsMenuComponent::SHOW_LOGOUT_QUERY_POPUP, this, [this] {
    sendNotification(F::SHOW_QUERY_POPUP, common::PopupConsts::LOGOUT_USER_QUERY);
  });
  toolbar->addEventListener(SettingsMenuComponent::START_FADE_TIMER, this,
                            [this] { view<ToolbarMainView>()->startSettingsButtonFadeTimer(); });
}

void ToolbarMainMediator::onTasks() {
  common::QMTracker::trackEvent(MenuTrackEvent(MenuTrackEvent::ACTION_NAVIGATE, MenuTrackEvent::TASKS_MENU,
                                               std::nan(""), MenuTrackEvent::MY_TASKS_TOP_TOOLBAR_CLICK));
  sendNotification(F::LOAD_TASK_MODULE);
}

std::vector<std::string> ToolbarMainMediator::listNotificationInterests() const {
  std::vector<std::string> interests = QMMediator::listNotificationInterests();
  interests.insert(interests.end(),
                   {F::USER_VO_UPDATED, F::SETTINGS_MENU_DROPDOWN_HIDE, F::CLEAR_TOOLBAR_MAIN_MEDIATOR});
  return interests;
}

void ToolbarMainMediator::handleNotification(const mvc::Notification& notification) {
  if (notification.name == F::CLEAR_TOOLBAR_MAIN_MEDIATOR) return clearMediatorData();
  auto* toolbar = view<ToolbarMainView>();
  if (toolbar && notification.name == F::USER_VO_UPDATED) return toolbar->updatePointsAndCreditsText();
  if (toolbar && notification.name == F::SETTINGS_MENU_DROPDOWN_HIDE) return toolbar->forceHideSettingsMenu();
  QMMediator::handleNotification(notification);
}

}  // namespace launcher
