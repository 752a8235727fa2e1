#include "launcher/requests/AuthenticityTokenLoaderProxy.h"

#include "common/records/AuthenticityTokenVO.h"
#include "common/records/requests/AuthenticityTokenRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/App1LauncherFacade.h"

namespace launcher {

using common::PopupConsts;

void AuthenticityTokenLoaderProxy::loadAuthToken() {
  sendNotification(App1LauncherFacade::SHOW_SIGNING_IN_POPUP, PopupConsts::LOADING_AUTH_TOKEN_MSG);
  send(stage::make<common::AuthenticityTokenRequest>(),
       {.onSuccess = {this, &AuthenticityTokenLoaderProxy::onToken},
        .error = common::QMError("Could not load auth token"),
        .popupText = PopupConsts::AUTH_TOKEN_LOAD_ERROR});
}

void AuthenticityTokenLoaderProxy::onToken(const common::APIRequest& request) {
  const stage::Value reply = request.responseJSON();
  if (!reply.isRecord()) throw std::runtime_error("it is no record");
  common::AuthenticityTokenVO::getInstance().setAuthenticityToken(reply.get("authtoken").text());
  sendNotification(App1LauncherFacade::LOAD_AUTHENTICITY_TOKEN_SUCCESSFUL);
}

}  // namespace launcher
