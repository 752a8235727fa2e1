#include "arcade/screens/MenuUIMediator.h"

#include "arcade/screens/MenuUIShell.h"

namespace arcade {

using F = ArcadeModuleFacade;
using Bar = MenuUIShell;

MenuUIMediator::MenuUIMediator(common::QMView* view, std::string mediatorName)
    : ArcadeMediator(std::move(mediatorName), view) {
  relay(Bar::START_BTN_CLICKED, F::CHECK_IF_ENOUGH_CREDITS);
  relay(Bar::HIGH_SCORE_BTN_CLICKED, F::LOAD_HIGH_SCORE_VIEW);
  relay(Bar::INSTRUCTIONS_BTN_CLICKED, F::LOAD_INSTRUCTIONS_VIEW);
  relay(Bar::SECRET_CODE_BTN_CLICKED, F::LOAD_SECRET_CODE_VIEW);
  relay(Bar::LEVEL_SELECT_BTN_CLICKED, F::LOAD_LEVEL_SELECT_VIEW);
  on(F::MENU_UI_LOCK_HIGH_SCORE_BTN, [this] { this->view<Bar>()->lockBtn(Bar::HIGH_SCORE_BTN); });
  on(F::MENU_UI_LOCK_INSTRUCTIONS_BTN, [this] { this->view<Bar>()->lockBtn(Bar::INSTRUCTIONS_BTN); });
  on(F::MENU_UI_LOCK_SECRET_CODE_BTN, [this] { this->view<Bar>()->lockBtn(Bar::SECRET_CODE_BTN); });
  on(F::MENU_UI_LOCK_LEVEL_SELECT_BTN, [this] { this->view<Bar>()->lockBtn(Bar::LEVEL_SELECT_BTN); });
}

void MenuUIMediator::onRegister() {
  ArcadeMediator::onRegister();
  sendNotification(F::MENU_UI_MEDIATOR_REGISTERED);
}

}  // namespace arcade
