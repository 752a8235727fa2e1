#include "launcher/requests/LogoutProxy.h"

#include "common/records/UserVO.h"
#include "common/records/requests/LogoutRequest.h"
#include "common/tools/QMTracker.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/records/AuthenticationTrackEvent.h"

namespace launcher {

void LogoutProxy::logoutUser() {
  send(stage::make<common::LogoutRequest>(common::UserVO::getInstance().id()),
       {.onSuccess = {this, &LogoutProxy::onLoggedOut},
        .error = common::QMError("Unable to logout user"),
        .popupText = common::PopupConsts::LOGOUT_ERROR});
}

void LogoutProxy::onLoggedOut() {
  common::QMTracker::trackEvent(AuthenticationTrackEvent(AuthenticationTrackEvent::ACTION_LOGOUT));
  sendNotification(App1LauncherFacade::LOGOUT_USER_SUCCESSFUL);
}

void LogoutProxy::handleLapsedLogin() { sendNotification(App1LauncherFacade::LOGOUT_USER_SUCCESSFUL); }

}  // namespace launcher
