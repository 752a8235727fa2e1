/*
 * Starts a module from the parameters of a web page, or lets it wait for data from the pipes when
 * the page has none. The page's values fill the shared user, token and flash variable records
 * first, and only then does startupDataProcessComplete() build the holders. The pipes themselves
 * are passed on to the core as notifications.
 */
#include "common/core/QMModule.h"

#include "common/specialmodel/AuthenticityTokenVO.h"
#include "common/specialmodel/UserVO.h"
#include "common/tools/BooleanTool.h"
#include "common/tools/QMLogger.h"
#include "mvc/pipes/JunctionMediator.h"

namespace common {

void QMModule::initFromBrowserPreloader(const stage::Value& pageParameters) {
  if (!hasStartData(pageParameters))
    return QMLogger::info("No FlashParams found - waiting for something from Pipes");
  const auto text = [&](const char* key) { return pageParameters.get(key).toText(); };
  htmlLoad_ = true;

  UserVO& user = UserVO::getInstance();
  user.populateVO(pageParameters.get("id").toInteger(), text("name"), text("lang"),
                  pageParameters.get("account_id").toInteger());
  // Set only if the page names them; otherwise they stay as populateVO left them.
  if (pageParameters.has("credits")) user.setCredits(pageParameters.get("credits").toInteger());
  if (pageParameters.has("points")) user.setPoints(pageParameters.get("points").toInteger());
  AuthenticityTokenVO::getInstance().setAuthenticityToken(text("authToken"));
  readStartData(pageParameters);
  populateFlashVarsVO({.s3SwfURL = text("s3SwfURL"),
                       .browserVersionLabel = text("version"),
                       .moduleElementId = text("elementId"),
                       .isDevelopmentHTML = pageParameters.has("isDevelopmentHTML") &&
                                            BooleanTool::toBoolean(pageParameters.get("isDevelopmentHTML"))});
  startupDataProcessComplete();
}

// Both ways of starting meet here: the page's directly, the pipes' through
// QMModuleMediator::onStartupDataReceived.
void QMModule::startupDataProcessComplete() {
  if (!optOutOfClearParentViews) clearViewsFromParentLauncher();
  createHolders();
}

void QMModule::acceptInputPipe(std::string_view name, const stage::Ref<mvc::Pipe>& pipe) {
  // The pipe is the body and its name goes beside it, so that the receiver can tell several pipes
  // apart.
  facade()->sendNotification(mvc::JunctionMediator::ACCEPT_INPUT_PIPE, pipe, name);
}

void QMModule::acceptOutputPipe(std::string_view name, const stage::Ref<mvc::Pipe>& pipe) {
  facade()->sendNotification(mvc::JunctionMediator::ACCEPT_OUTPUT_PIPE, pipe, name);
}

}  // namespace common
