/*
 * Asks the server for the rows below a menu node and passes the JSON reply to that node's own
 * populate, so the node's class decides what children come of it.
 */
#include "app1/launcher/model/proxies/FreeLearningMenuDataProxy.h"

#include "app1/launcher/model/vo/App1LauncherVO.h"
#include "common/api/FreeLearningMenuDataRequest.h"
#include "common/consts/PopupConsts.h"

namespace launcher {

void FreeLearningMenuDataProxy::requestData(const stage::Ref<DataMenuNode>& node) {
  const std::string& menuKey = App1LauncherVO::getInstance().subjectMenuKey();
  ask(
      node, stage::make<common::FreeLearningMenuDataRequest>(node->nodeID(), node->isLeaf(), menuKey),
      [node](const common::APIRequest& reply) { node->populate(reply.responseJSON()); },
      "Error loading exercise menu DATA", common::PopupConsts::EXERCISE_MENU_LOAD_DATA_ERROR);
}

}  // namespace launcher
