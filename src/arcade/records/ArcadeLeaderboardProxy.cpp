/*
 * Asks for the scores of the current user and the open game, puts the XML reply into
 * ArcadeModuleVO and then announces it, with a popup shown while the request runs.
 */
#include "arcade/records/ArcadeLeaderboardProxy.h"

#include "arcade/records/ArcadeModuleVO.h"
#include "common/records/UserVO.h"
#include "common/records/requests/ArcadeLeaderboardRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"

namespace arcade {

using common::PopupConsts;
using N = common::QMNotifications;

namespace {

// An account by which teachers look at the app as a student.
constexpr const char* TEACHERS_NAME = "__student_mode @";

// Collects into a local list and stores it in the last step, so a reply that cannot be read leaves
// the earlier leaderboard as it was.
void readLeaderboard(const common::APIRequest& request) {
  std::vector<common::ArcadeLeaderboardObject> leaders;
  const std::optional<stage::Xml> reply = request.responseXML();
  if (!reply) throw std::runtime_error("no leaderboard");
  // Nothing is sorted here: the entries keep the order of the reply, less those of the teachers'
  // account.
  for (const stage::Xml* leader : reply->children("leader")) {
    const std::string& name = leader->attribute("name");
    if (name == TEACHERS_NAME) continue;
    leaders.push_back({stage::Value(leader->attribute("score")).toNumber(), leader->attribute("user_id"),
                       name, leader->attribute("date")});
  }
  ArcadeModuleVO::getInstance().leaderboard = leaders;
}

}  // namespace

void ArcadeLeaderboardProxy::loadLeaderboard() {
  sendNotification(N::SHOW_SAVING_POPUP, PopupConsts::LOADING_DATA_MSG);
  const auto onLoaded = [this](const common::APIRequest& request) {
    // The list must be stored before LEADERBOARD_LOADED goes out, since the notification carries
    // no data.
    readLeaderboard(request);
    sendNotification(N::HIDE_SAVING_POPUP);
    sendNotification(LEADERBOARD_LOADED);
  };
  send(stage::make<common::ArcadeLeaderboardRequest>(common::UserVO::getInstance().id(),
                                                     ArcadeModuleVO::getInstance().gameId()),
       {.onSuccess = {this, onLoaded},
        .error = common::QMError("Error loading the arcade leaderboard"),
        .popupText = PopupConsts::ARCADE_GAME_LEADERBOARD_LOAD_ERROR});
}

}  // namespace arcade
