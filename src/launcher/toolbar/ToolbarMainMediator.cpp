#include "launcher/toolbar/ToolbarMainMediator.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/QMTracker.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/records/MenuTrackEvent.h"
#include "launcher/toolbar/SettingsMenuComponent.h"
#include "launcher/toolbar/ToolbarMainView.h"

namespace launcher {

using F = App1LauncherFacade;

ToolbarMainMediator::ToolbarMainMediator(const stage::Ref<ToolbarMainView>& toolbar)
    : QMMediator(NAME, toolbar, true, true) {
  relay(ToolbarMainView::EVENT_BACK_BUTTON_PRESSED, F::MAIN_TOOLBAR_BACK);
  relay(SettingsMenuComponent::SHOW_LOGOUT_QUERY_POPUP, F::SHOW_QUERY_POPUP,
        common::PopupConsts::LOGOUT_USER_QUERY);
  toolbar->addEventListener(ToolbarMainView::EVENT_TASK_BUTTON_PRESSED, this, &ToolbarMainMediator::onTasks);
  toolbar->addEventListener(SettingsMenuComponent::START_FADE_TIMER, this,
                            [this] { view<ToolbarMainView>()->startSettingsButtonFadeTimer(); });
  on(F::USER_VO_UPDATED, [this] { view<ToolbarMainView>()->updatePointsAndCreditsText(); });
  on(F::SETTINGS_MENU_DROPDOWN_HIDE, [this] { view<ToolbarMainView>()->forceHideSettingsMenu(); });
  on(F::CLEAR_TOOLBAR_MAIN_MEDIATOR, [this] { clearMediatorData(); });
}

void ToolbarMainMediator::onRegister() {
  QMMediator::onRegister();
  view()->setFlashVarsVO(common::FlashVarsVO::getInstance());
  view<ToolbarMainView>()->setupMe();
}

void ToolbarMainMediator::onTasks() {
  common::QMTracker::trackEvent(MenuTrackEvent(MenuTrackEvent::ACTION_NAVIGATE, MenuTrackEvent::TASKS_MENU,
                                               std::nan(""), MenuTrackEvent::MY_TASKS_TOP_TOOLBAR_CLICK));
  sendNotification(F::LOAD_TASK_MODULE);
}

}  // namespace launcher
