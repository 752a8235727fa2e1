#pragma once

#include <string>
#include <vector>

#include "common/tools/Singleton.h"
#include "common/tools/objects/ArcadeLeaderboardObject.h"

namespace arcade {

// Which arcade game is open, and what it costs. The game's module sets each value once when it is made.
class ArcadeModuleVO : public common::Singleton<ArcadeModuleVO> {
 public:
  explicit ArcadeModuleVO(Token) {}

  void resetVO();

  // What the server knows the game by; above 0. -1 while it is unset.
  int gameId() const;
  void setGameId(int gameId);
  const std::string& gameName() const { return gameName_; }
  void setGameName(const std::string& gameName);
  const std::string& userDataStoreKey() const { return userDataStoreKey_; }
  void setUserDataStoreKey(const std::string& key);
  // In credits
  int costPerPlay() const { return costPerPlay_; }
  void setCostPerPlay(int costPerPlay);

  // The question before a play.
  std::string purchaseConfirmationMessage() const;

  bool playForFree = false;
  // From the best down.
  std::vector<common::ArcadeLeaderboardObject> leaderboard;

 private:
  int gameId_ = -1;
  std::string gameName_;
  std::string userDataStoreKey_;
  int costPerPlay_ = -1;
};

}  // namespace arcade
