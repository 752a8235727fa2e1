#include "launcher/commands/App1LaunchExternalAppController.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "common/tools/objects/ExternalAppURIObject.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/records/App1LauncherVO.h"

namespace launcher {

namespace {

using common::QMRequestConsts;

// None where the app can't be had.
const std::string* storeFor(const std::string& appleStore, const std::string& googleStore) {
  const common::FlashVarsVO& device = common::FlashVarsVO::getInstance();
  if (device.isIOS()) return &appleStore;
  if (device.isAndroid()) return &googleStore;
  if (device.playingOnComputer())
    common::QMLogger::warning("Launching external apps currently not supported on desktop");
  return nullptr;
}

}  // namespace

void App1LaunchExternalAppController::execute(const mvc::Notification& notification) {
  const App1LauncherVO& student = App1LauncherVO::getInstance();
  const bool isGlimmerlex = notification.name == App1LauncherFacade::LAUNCH_GLIMMERLEX_APP;
  const std::string* store =
      isGlimmerlex ? storeFor(QMRequestConsts::GX_APPLE_APP_STORE, QMRequestConsts::GX_GOOGLE_PLAY)
                   : storeFor(QMRequestConsts::BT_AU_APP_STORE, QMRequestConsts::BT_AU_GOOGLE_PLAY);
  if (!store) return;
  stage::Value login = stage::Record{{"userName", student.login()}, {"password", student.password()}};
  if (isGlimmerlex) login.set("yearTitle", notification.body.toText());
  const std::string& scheme =
      isGlimmerlex ? QMRequestConsts::GX_URI_SCHEME : QMRequestConsts::BT_AU_URI_SCHEME;
  sendNotification(App1LauncherFacade::LAUNCH_EXTERNAL_APP,
                   stage::make<common::ExternalAppURIObject>(scheme, *store, login));
}

}  // namespace launcher
