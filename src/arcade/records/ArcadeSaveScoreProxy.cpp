/*
 * Sends a score under the open game's id and shows a popup that goes when the server has accepted
 * it.
 */
#include "arcade/records/ArcadeSaveScoreProxy.h"

#include "arcade/records/ArcadeModuleVO.h"
#include "common/records/requests/ArcadeSaveScoreRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"

namespace arcade {

using common::PopupConsts;
using N = common::QMNotifications;

void ArcadeSaveScoreProxy::saveScore(double score) {
  sendNotification(N::SHOW_SAVING_POPUP, PopupConsts::SAVING_DATA_MSG);
  // The id is read at the time of the call. Without a game set, gameId() logs a warning and gives
  // -1.
  send(stage::make<common::ArcadeSaveScoreRequest>(ArcadeModuleVO::getInstance().gameId(), score),
       {.onSuccess = {this, [this] { sendNotification(N::HIDE_SAVING_POPUP); }},
        .error = common::QMError("Error saving an arcade score"),
        .popupText = PopupConsts::ARCADE_GAME_SAVE_SCORE_ERROR});
}

}  // namespace arcade
