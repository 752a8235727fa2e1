/*
 * Logs out with the connection lost, tries again with it restored, and signs in with what the
 * login screen has remembered. It needs the toggle that was set while signing in.
 */
#include "common/consts/PopupConsts.h"
#include "tour/Step.h"

namespace tour {

using common::PopupConsts;
using visit::Visit;

std::vector<Step> signingOut() {
  return {
      {"The back button asks whether to log out",
       [](Visit& visit) {
         visit.tap("ToolbarMainView.BackButtonName");
         visit.awaitText(PopupConsts::LOGOUT_USER_QUERY);
       }},
      {"Without a connection it offers to try again",
       [](Visit& visit) {
         // Cut before the answer is given, so that the logout itself meets the missing connection.
         visit.loseNetwork();
         visit.tap("YesBtnAsset");
         visit.awaitText(PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT);
       }},
      {"Retry logs out, and the login screen remembers the name",
       [](Visit& visit) {
         visit.restoreNetwork();
         // One retry may not be enough, so it goes on until the button stays away.
         while (visit.sees("RetryBtnAsset")) {
           visit.tap("RetryBtnAsset");
           visit.child().wait(500);
         }
         visit.awaitObject("LoginMenuPopup.LoginButton");
         if (visit.typedInto("Username") != "mia")
           throw std::runtime_error("it reads " + visit.typedInto("Username"));
       }},
      {"The remembered password opens the menu again",
       [](Visit& visit) {
         // No password is typed here, so reaching the menu proves that it was remembered.
         visit.tap("LoginMenuPopup.LoginButton");
         visit.awaitText("Mia");
         visit.child().wait(2000);
       }},
  };
}

}  // namespace tour
