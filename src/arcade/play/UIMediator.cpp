/*
 * Passes the bar's button events on as notifications, and the game's notifications on to the bar.
 * On every frame watchPopups() compares whether a popup covers the bar with isPaused_, and
 * announces a pause or resume only when the two differ. Once endGame() has set isOver_, the first
 * frame without a covering popup leaves the game.
 */
#include "arcade/play/UIMediator.h"

#include "arcade/module/ArcadeModule.h"
#include "arcade/play/UIShell.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "common/widgets/popups/NotificationPopupView.h"

namespace arcade {

using common::PopupConsts;
using F = ArcadeModuleFacade;

UIMediator::UIMediator(common::QMView* view, std::string mediatorName)
    : ArcadeMediator(std::move(mediatorName), view) {
  relay(UIShell::UI_EVENT, F::UI_UPDATE_GAME);
  relay(UIShell::MUTE_BUTTON, F::UI_MUTE_TOGGLE);
  view->addEventListener(UIShell::PAUSE_BUTTON, this, &UIMediator::onPauseBtnClicked);
  view->addEventListener(stage::Event::ENTER_FRAME, this, &UIMediator::watchPopups);
  on(F::UPDATE_UI, [this](const stage::Value& values) { this->view<UIShell>()->update(values); });
  on(F::UI_PAUSE_GAME, [this] { this->view<UIShell>()->handleUIPauseGame(); });
  on(F::UI_RESUME_GAME, [this] { this->view<UIShell>()->handleUIResumeGame(); });
  on(F::RESTART_GAME, [this] { endGame(); });
  onYes(PopupConsts::QUIT_ARCADE_QUERY, [this] { leaveGame(); });
}

void UIMediator::onPauseBtnClicked() {
  // Pauses at once instead of waiting for the next frame. With isPaused_ already true,
  // watchPopups() does not announce the pause again while the popup is up.
  pause();
  sendNotification(F::SHOW_ALERT_POPUP, PopupConsts::LOBBY_REACTIVATE_ALERT);
}

void UIMediator::onBackBtnClicked() {
  pause();
  sendNotification(F::SHOW_QUERY_POPUP, PopupConsts::QUIT_ARCADE_QUERY);
}

void UIMediator::watchPopups() {
  const bool isBelow = isBelowPopup();
  // Has to stand before the comparison, or a finished game would be resumed when its popup closes.
  if (isOver_ && !isBelow) return leaveGame();
  if (isBelow == isPaused_) return;
  if (isPaused_) return resume();
  pause();
  // Which has held the popup's sound as well.
  common::SoundManager::getInstance().resumeSFX(common::NotificationPopupView::SOUND);
}

// The popups are the launcher's, or those of a module that runs alone. Below the game's own popup it stands
// still by itself, and its last sound may end.
bool UIMediator::isBelowPopup() const {
  // The nearest ancestor with an answer decides, so a module's own popup ends the search before a
  // lobby further up is asked.
  for (const stage::DisplayObject* above = view(); above; above = above->parent()) {
    const auto* module = dynamic_cast<const ArcadeModule*>(above);
    if (module && module->isOwnPopupShown()) return false;
    const auto* lobby = dynamic_cast<const common::QMLobby*>(above);
    if (lobby && lobby->isPopupShown()) return true;
  }
  return false;
}

void UIMediator::pause() {
  isPaused_ = true;
  sendNotification(F::UI_PAUSE_GAME);
}

void UIMediator::resume() {
  isPaused_ = false;
  sendNotification(F::UI_RESUME_GAME);
}

}  // namespace arcade
