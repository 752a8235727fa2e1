#include "arcade/play/UIMediator.h"

#include "arcade/play/UIShell.h"
#include "common/tools/consts/PopupConsts.h"

namespace arcade {

using common::PopupConsts;
using F = ArcadeModuleFacade;

UIMediator::UIMediator(common::QMView* view, std::string mediatorName)
    : ArcadeMediator(std::move(mediatorName), view) {
  relay(UIShell::UI_EVENT, F::UI_UPDATE_GAME);
  relay(UIShell::MUTE_BUTTON, F::UI_MUTE_TOGGLE);
  view->addEventListener(UIShell::PAUSE_BUTTON, this, &UIMediator::onPauseBtnClicked);
  on(F::UPDATE_UI, [this](const stage::Value& values) { this->view<UIShell>()->update(values); });
  on(F::UI_PAUSE_GAME, [this] { this->view<UIShell>()->handleUIPauseGame(); });
  on(F::UI_RESUME_GAME, [this] { this->view<UIShell>()->handleUIResumeGame(); });
  onYes(PopupConsts::QUIT_ARCADE_QUERY, [this] { leaveGame(); });
}

void UIMediator::onPauseBtnClicked() {
  pause();
  sendNotification(F::SHOW_ALERT_POPUP, PopupConsts::LOBBY_REACTIVATE_ALERT);
}

void UIMediator::onBackBtnClicked() {
  pause();
  sendNotification(F::SHOW_QUERY_POPUP, PopupConsts::QUIT_ARCADE_QUERY);
}

void UIMediator::pause() {
  isPaused_ = true;
  sendNotification(F::UI_PAUSE_GAME);
}

void UIMediator::resume() {
  if (std::exchange(isPaused_, false)) sendNotification(F::UI_RESUME_GAME);
}

}  // namespace arcade
