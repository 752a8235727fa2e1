/*
 * Guards the open game's values against being changed midway. A setter checks the range where
 * there is one, then setOnce() stores the value only while the field holds its unset mark. Refused
 * values are logged and change nothing, so resetVO() must run before another game is set.
 */
#include "arcade/records/ArcadeModuleVO.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/PopupConsts.h"

namespace arcade {

using common::PopupConsts;

namespace {

// Lies outside both ranges: ids start at 1 and costs at 0, so a free game is not taken for an
// unset one.
constexpr int UNSET = -1;

void refuse(const std::string& reason, const char* name, const stage::Value& value) {
  common::QMLogger::error(common::QMError(reason), stage::Record{{name, value}});
}

template <class T>
void setOnce(T& field, const T& value, const T& unset, const char* name) {
  // The same value is refused too: a second setGameId(7) logs an error although nothing would
  // change.
  if (field != unset) return refuse(std::string(name) + " has already been set", name, value);
  field = value;
}

}  // namespace

void ArcadeModuleVO::resetVO() {
  gameId_ = costPerPlay_ = UNSET;
  gameName_.clear();
  userDataStoreKey_.clear();
  playForFree = false;
  leaderboard.clear();
}

int ArcadeModuleVO::gameId() const {
  if (gameId_ == UNSET) common::QMLogger::warning("Trying to retrieve gameId but it has not been set yet");
  return gameId_;
}

void ArcadeModuleVO::setGameId(int gameId) {
  if (gameId <= 0) return refuse("gameId must be a positive integer", "gameId", gameId);
  setOnce(gameId_, gameId, UNSET, "gameId");
}

void ArcadeModuleVO::setGameName(const std::string& gameName) {
  setOnce(gameName_, gameName, {}, "gameName");
}

void ArcadeModuleVO::setUserDataStoreKey(const std::string& key) {
  setOnce(userDataStoreKey_, key, {}, "userDataStoreKey");
}

void ArcadeModuleVO::setCostPerPlay(int costPerPlay) {
  if (costPerPlay < 0) return refuse("costPerPlay must not be negative", "costPerPlay", costPerPlay);
  setOnce(costPerPlay_, costPerPlay, UNSET, "costPerPlay");
}

std::string ArcadeModuleVO::purchaseConfirmationMessage() const {
  if (playForFree) return PopupConsts::ARCADE_CONTINUE_PLAYING_FOR_FREE_QUERY;
  // A cost of 5 puts "5" between the two texts. The cost must be set before, or the number shown
  // is -1.
  return PopupConsts::ARCADE_PURCHASE_GAME_01 + std::to_string(costPerPlay_) +
         PopupConsts::ARCADE_PURCHASE_GAME_02;
}

}  // namespace arcade
