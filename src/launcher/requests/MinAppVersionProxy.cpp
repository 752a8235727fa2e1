#include "launcher/requests/MinAppVersionProxy.h"

#include "common/frame/QMFacade.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/requests/MinAppVersionRequest.h"
#include "common/tools/AppVersionNumberComparer.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/App1LauncherFacade.h"

namespace launcher {

using common::PopupConsts;

void MinAppVersionProxy::loadMinVersionNum() {
  send(stage::make<common::MinAppVersionRequest>(),
       {.onSuccess = {this, &MinAppVersionProxy::onVersion},
        .error = common::QMError("Could not load minAppVersion"),
        .popupText = PopupConsts::LOAD_MIN_APP_VERSION_NUM_ERROR});
}

void MinAppVersionProxy::onVersion(const common::APIRequest& request) {
  const stage::Value reply = request.responseJSON();
  if (!reply.has("min_version")) throw std::runtime_error("it has no min_version");
  const std::string& ownVersion = common::FlashVarsVO::getInstance().appVersionNum();
  isTooOld_ = !common::AppVersionNumberComparer::isGreaterThanOrEqualTo(ownVersion,
                                                                        reply.get("min_version").toText());
  if (!isTooOld_) return sendNotification(App1LauncherFacade::MIN_APP_VERSION_MET);
  sendNotification(common::QMFacade::SHOW_NON_CLOSEABLE_POPUP, PopupConsts::MIN_APP_VERSION_NOT_MET_ALERT);
}

void MinAppVersionProxy::onAllAnswered() {
  if (!isTooOld_) SignInProxy::onAllAnswered();
}

}  // namespace launcher
