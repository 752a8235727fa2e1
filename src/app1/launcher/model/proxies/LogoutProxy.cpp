/*
 * Sends the logout request for the current user and, once it succeeds, tracks the event and
 * announces the success. A failure takes the error and popup text given with the request instead.
 */
#include "app1/launcher/model/proxies/LogoutProxy.h"

#include "app1/launcher/App1LauncherFacade.h"
#include "app1/launcher/trackingevents/AuthenticationTrackEvent.h"
#include "common/api/LogoutRequest.h"
#include "common/consts/PopupConsts.h"
#include "common/specialmodel/UserVO.h"
#include "common/tools/QMTracker.h"

namespace launcher {

void LogoutProxy::logoutUser() {
  send(stage::make<common::LogoutRequest>(common::UserVO::getInstance().id()),
       {.onSuccess = {this, &LogoutProxy::onLoggedOut},
        .error = common::QMError("Unable to logout user"),
        .popupText = common::PopupConsts::LOGOUT_ERROR});
}

void LogoutProxy::onLoggedOut() {
  // Tracked before the notification goes out, and so ahead of any reset that it sets off.
  common::QMTracker::trackEvent(AuthenticationTrackEvent(AuthenticationTrackEvent::ACTION_LOGOUT));
  sendNotification(App1LauncherFacade::LOGOUT_USER_SUCCESSFUL);
}

}  // namespace launcher
