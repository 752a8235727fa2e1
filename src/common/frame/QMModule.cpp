#include "common/frame/QMModule.h"

#include "common/records/AuthenticityTokenVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/UserVO.h"
#include "common/tools/BooleanTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "mvc/pipes/JunctionMediator.h"

namespace common {

namespace {

// The student's tokens go there: only where nobody can listen in, or to this computer.
bool isSafeServer(const std::string& address) {
  if (address.starts_with("https://")) return true;
  if (address.find('@') != std::string::npos) return false;
  for (const std::string own : {"http://127.0.0.1", "http://localhost"})
    if (address == own || address.starts_with(own + ":") || address.starts_with(own + "/")) return true;
  return false;
}

}  // namespace

void QMModule::initFromBrowserPreloader(const stage::Value& pageParameters) {
  if (!hasStartData(pageParameters))
    return QMLogger::info("No FlashParams found - waiting for something from Pipes");
  const auto text = [&](const char* key) { return pageParameters.get(key).text(); };
  htmlLoad_ = true;

  UserVO& user = UserVO::getInstance();
  user.populateVO(pageParameters.get("id").toInteger(), text("name"), text("lang"),
                  pageParameters.get("account_id").toInteger());
  if (pageParameters.has("credits")) user.setCredits(pageParameters.get("credits").toInteger());
  if (pageParameters.has("points")) user.setPoints(pageParameters.get("points").toInteger());
  AuthenticityTokenVO::getInstance().setAuthenticityToken(text("authToken"));
  takeServer(QMRequestConsts::QM_CURRENT_SERVER, text("mainURL"));
  takeServer(QMRequestConsts::QM_CURRENT_ASSET_BUCKET, text("assetURL"));
  readStartData(pageParameters);
  populateFlashVarsVO({.s3SwfURL = text("s3SwfURL"),
                       .browserVersionLabel = text("version"),
                       .moduleElementId = text("elementId"),
                       .isDevelopmentHTML = BooleanTool::toBoolean(pageParameters.get("isDevelopmentHTML"))});
  // Its requests have to know whether there is a connection.
  addEventListener(URL_MONITOR_INITIAL_SETUP_COMPLETE, this, &QMModule::startupDataProcessComplete);
  addEventListener(URL_MONITOR_TIMEOUT, this, &QMModule::tellOfMissingConnection);
  createHolders();
  if (!setupURLMonitor()) startupDataProcessComplete();
}

void QMModule::takeServer(std::string& server, const std::string& address) {
  if (address.empty()) return;
  if (!isSafeServer(address)) return QMLogger::warning("This server is not safe: " + address);
  server = address;
}

void QMModule::tellOfMissingConnection() {
  showNonCloseablePopup(PopupConsts::LOBBY_URL_MONITOR_TIMEOUT_ERROR);
}

void QMModule::startupDataProcessComplete() {
  if (!optOutOfClearParentViews) clearViewsFromParentLauncher();
  createHolders();
}

void QMModule::acceptInputPipe(std::string_view name, const stage::Ref<mvc::Pipe>& pipe) {
  facade()->sendNotification(mvc::JunctionMediator::ACCEPT_INPUT_PIPE, pipe, name);
}

void QMModule::acceptOutputPipe(std::string_view name, const stage::Ref<mvc::Pipe>& pipe) {
  facade()->sendNotification(mvc::JunctionMediator::ACCEPT_OUTPUT_PIPE, pipe, name);
}

}  // namespace common
