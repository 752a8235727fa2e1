#pragma once

#include <set>
#include <string>
#include <vector>

#include "common/tools/Singleton.h"

namespace arcade {

// The secret codes that are on in the open game. Its module chooses the groups; of the codes of one group
// only the latest stays on. Everything is forgotten when the game is left.
class ArcadeSecretCodeVO : public common::Singleton<ArcadeSecretCodeVO> {
 public:
  static constexpr const char* CONFLICTING_GROUP_PICK_UPS = "CONFLICTING_GROUP_PICK_UPS";
  static constexpr const char* CONFLICTING_BLOCK_TYPES = "CONFLICTING_BLOCK_TYPES";
  static constexpr const char* CONFLICTING_BLOCK_SHAPES = "CONFLICTING_BLOCK_SHAPES";
  static constexpr const char* CONFLICTING_GROUP_CHARACTER = "CONFLICTING_GROUP_CHARACTER";
  static constexpr const char* CONFLICTING_GROUP_PICKUPS = "CONFLICTING_GROUP_PICKUPS";
  static constexpr const char* CONFLICTING_GROUP_GRAVITY = "CONFLICTING_GROUP_GRAVITY";

  explicit ArcadeSecretCodeVO(Token) {}

  static void createPenpenSecretCodeVO();
  static void createBlockStackSecretCodeVO();
  static void createSheepBounceSecretCodeVO();
  static void createTurtleKnockSecretCodeVO();

  void enableCode(const std::string& code);
  bool isCodeEnabled(const std::string& code) const { return enabled_.contains(code); }
  // Empty when none of the group is on.
  std::string whichGroupCodeIsEnabled(std::string_view groupName) const;
  // Since the game was opened, whether or not the code is still on. Then no best score counts.
  bool aCodeHasBeenUsedInThisGame() const { return aCodeHasBeenUsedInThisGame_; }

  void clearVO();

 private:
  struct Group {
    std::string name;
    std::vector<std::string> codes;
  };

  // Only the first call since the last clearing counts.
  static void create(std::vector<Group> groups);

  std::vector<Group> groups_;
  std::set<std::string> enabled_;
  bool aCodeHasBeenUsedInThisGame_ = false;
};

}  // namespace arcade
