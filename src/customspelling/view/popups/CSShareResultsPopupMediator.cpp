/*
 * Links the share popup with the rest of the module by turning its events into notifications and
 * two notifications into calls on the popup. An address typed by the student goes out as
 * ADD_EMAIL_ADDRESS, and its row appears only when ADD_EMAIL_ADDRESS_SUCCESS comes back. Five
 * other events share one notification, SHOW_ALERT_POPUP, and differ in the text sent with it.
 */
#include "customspelling/view/popups/CSShareResultsPopupMediator.h"

#include "common/tools/consts/PopupConsts.h"
#include "customspelling/module/CustomSpellingModuleFacade.h"
#include "customspelling/view/popups/CSShareResultsPopupView.h"

namespace customspelling {

using common::PopupConsts;
using F = CustomSpellingModuleFacade;
using Popup = CSShareResultsPopupView;

CSShareResultsPopupMediator::CSShareResultsPopupMediator(common::QMView* popup) : QMMediator(NAME, popup) {
  struct Alert {
    const char* event;
    const char* text;
  };
  for (const Alert& alert :
       {Alert{Popup::SHOW_ALREADY_ADDED_POPUP, PopupConsts::CS_EMAIL_ALREADY_ADDED_ALERT},
        {Popup::SHOW_INVALID_EMAIL_POPUP, PopupConsts::CS_INVALID_EMAIL_ALERT},
        {Popup::SHOW_NO_MORE_ROOM_POPUP, PopupConsts::CS_NO_MORE_ROOM_FOR_EMAIL_ALERT},
        {Popup::SHOW_NO_EMAILS_ADDED_POPUP, PopupConsts::CS_NO_EMAILS_ADDED_ALERT},
        {Popup::SHOW_NO_EMAILS_SELECTED_POPUP, PopupConsts::CS_NO_EMAILS_SELECTED_ALERT}})
    relay(alert.event, F::SHOW_ALERT_POPUP, alert.text);
  relay(Popup::ADD_EMAIL_ADDRESS, F::ADD_EMAIL_ADDRESS);
  relay(Popup::REMOVE_EMAIL_ADDRESS, F::REMOVE_EMAIL_ADDRESS);
  relay(Popup::SEND_EMAIL, F::SEND_RESULTS_EMAILS);
  popup->addEventListener(Popup::CLEAR_MEDIATOR, this, &CSShareResultsPopupMediator::clearMediatorData);
  // Hands no addresses to the view, which reads them from CSModuleVO, so they must be stored there
  // before this arrives.
  on(F::LOAD_PREVIOUS_EMAILS_SUCCESS, [this] { view<Popup>()->populatePreviousEmails(); });
  on(F::ADD_EMAIL_ADDRESS_SUCCESS,
     [this](const stage::Value& address) { view<Popup>()->addEmail(address.as<CSEmailListObject>()); });
}

// Asks for the addresses after the constructor has set the handlers, so that even an immediate
// answer finds them.
void CSShareResultsPopupMediator::onRegister() {
  QMMediator::onRegister();
  sendNotification(F::LOAD_PREVIOUS_EMAILS);
}

}  // namespace customspelling
