#include "launcher/requests/FreeLearningMenuScoreProxy.h"

#include "common/frame/QMFacade.h"
#include "common/records/requests/FreeLearningMenuScoresRequest.h"
#include "common/tools/DateTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/records/App1LauncherVO.h"

namespace launcher {

using common::APIRequest;
using common::PopupConsts;

void FreeLearningMenuScoreProxy::requestData(const stage::Ref<DataMenuNode>& node) {
  const auto onReply = [this, node](const APIRequest& reply) {
    switch (const int status = reply.statusCode()) {
      case APIRequest::STATUS_CODE_OK: return node->populateScores(reply.responseJSON());
      case APIRequest::STATUS_CODE_ACCEPTED: return handleScoresNotPrimed();
      default:
        common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND),
                                stage::Record{{"statusCode", status}});
    }
  };
  const std::string& menuKey = App1LauncherVO::getInstance().subjectMenuKey();
  ask(node, stage::make<common::FreeLearningMenuScoresRequest>(node->nodeID(), node->isLeaf(), menuKey),
      onReply, "Error loading exercise menu SCORES", PopupConsts::EXERCISE_MENU_LOAD_SCORES_DATA_ERROR);
}

void FreeLearningMenuScoreProxy::handleScoresNotPrimed() {
  constexpr double BLOCKOUT = 60000.0 * MINUTES_OF_BLOCKOUT;
  if (common::DateTool::isRecent(lastAlert_, BLOCKOUT)) return;
  lastAlert_ = stage::Clock::instance().wallTime();
  sendNotification(common::QMFacade::SHOW_ALERT_POPUP, PopupConsts::FREE_LEARNING_SCORES_UNAVAILABLE);
}

}  // namespace launcher
