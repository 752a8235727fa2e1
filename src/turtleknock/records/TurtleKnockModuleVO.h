#pragma once

#include <string>

#include "common/tools/Singleton.h"

namespace turtleknock {

// What is being played, and the attempts that are paid for. It lives in memory only, until the student leaves
// by the game's own way out or signs out.
class TurtleKnockModuleVO : public common::Singleton<TurtleKnockModuleVO> {
 public:
  static constexpr int NONE = -1;
  // One purchase: so many attempts for so many credits.
  static constexpr int NUM_OF_TOKENS = 10;
  static constexpr int COST_OF_TOKENS = 10;

  explicit TurtleKnockModuleVO(Token) {}

  void resetVO();

  // The question before a purchase.
  static std::string purchaseConfirmationMessage();

  // From 1; NONE while nothing is chosen.
  int worldNum = NONE;
  int levelNum = NONE;
  int tokenBalance = 0;

  // A web page has one level tested, given as a level text. Nothing of it is saved.
  bool levelTest = false;
  std::string level;
};

}  // namespace turtleknock
