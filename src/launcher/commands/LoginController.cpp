#include "launcher/commands/LoginController.h"

#include "launcher/App1LauncherFacade.h"
#include "launcher/requests/AuthenticityTokenLoaderProxy.h"
#include "launcher/requests/LoginProxy.h"
#include "launcher/requests/MinAppVersionProxy.h"

namespace launcher {

void LoginController::execute(const mvc::Notification& notification) {
  mvc::Facade& core = *facade();
  if (notification.name == App1LauncherFacade::LOAD_MIN_APP_VERSION_NUM)
    core.obtainProxy<MinAppVersionProxy>()->loadMinVersionNum();
  if (notification.name == App1LauncherFacade::LOAD_AUTHENTICITY_TOKEN)
    core.obtainProxy<AuthenticityTokenLoaderProxy>()->loadAuthToken();
  if (notification.name == App1LauncherFacade::LOGIN_USER)
    core.obtainProxy<LoginProxy>()->beginLogin(notification.body.get("userName").text(),
                                               notification.body.get("password").text());
}

}  // namespace launcher
