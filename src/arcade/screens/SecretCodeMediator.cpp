#include "arcade/screens/SecretCodeMediator.h"

#include "arcade/records/SecretCodeUserDataVO.h"
#include "arcade/screens/SecretCodeShell.h"
#include "common/tools/consts/PopupConsts.h"

namespace arcade {

using common::PopupConsts;
using F = ArcadeModuleFacade;

SecretCodeMediator::SecretCodeMediator(common::QMView* view)
    : ArcadeMenuMediator(NAME, view, F::MENU_UI_LOCK_SECRET_CODE_BTN) {
  relay(SecretCodeShell::SHOW_EMPTY_CODE_POPUP, F::SHOW_ALERT_POPUP,
        PopupConsts::ARCADE_EMPTY_SECRET_CODE_ALERT);
  relay(SecretCodeShell::SHOW_INVALID_CODE_POPUP, F::SHOW_ALERT_POPUP,
        PopupConsts::ARCADE_INVALID_SECRET_CODE_ALERT);
  relay(SecretCodeShell::SHOW_SUCCESS_CODE_POPUP, F::SHOW_SUCCESS_POPUP);
  view->addEventListener(SecretCodeShell::REPORT_CODE_SUCCESS, this, &SecretCodeMediator::countCode);
}

void SecretCodeMediator::onRegister() {
  ArcadeMenuMediator::onRegister();
  sendNotification(F::REQUEST_USER_DATA, SecretCodeUserDataVO::KEY);
}

void SecretCodeMediator::countCode(const common::CustomEvent& event) {
  SecretCodeUserDataVO::getInstance().incrementCodeCount(event.eventBody().text());
  sendNotification(F::SAVE_RECORD, SecretCodeUserDataVO::KEY);
}

}  // namespace arcade
