/*
 * Keeps the set of codes that are on, and lets a newly enabled code push out the others of its
 * group. The create functions put a game's groups into the singleton, and enableCode() and
 * whichGroupCodeIsEnabled() search them.
 */
#include "arcade/records/ArcadeSecretCodeVO.h"

#include <algorithm>

#include "arcade/records/SecretCodeConsts.h"

namespace arcade {

using C = SecretCodeConsts;

void ArcadeSecretCodeVO::createPenpenSecretCodeVO() {
  // The codes for unlimited lives and mists are in no group, so they combine with any fish code.
  create({{CONFLICTING_GROUP_PICK_UPS,
           {C::PENPEN_CHEAT_ALL_RED_FISH_CODE, C::PENPEN_CHEAT_ALL_GOLD_FISH_CODE,
            C::PENPEN_CHEAT_ALL_SILVER_FISH_CODE}}});
}

void ArcadeSecretCodeVO::createBlockStackSecretCodeVO() {
  // Two groups, so one block type and one shape can be on together. The sticky code is in neither.
  create(
      {{CONFLICTING_BLOCK_TYPES,
        {C::BLOCKSTACK_ICE_BLOCKS_CODE, C::BLOCKSTACK_JELLY_BLOCKS_CODE, C::BLOCKSTACK_WOOD_BLOCKS_CODE,
         C::BLOCKSTACK_STONE_BLOCKS_CODE, C::BLOCKSTACK_METAL_BLOCKS_CODE}},
       {CONFLICTING_BLOCK_SHAPES,
        {C::BLOCKSTACK_STRAIGHT_BLOCKS_CODE, C::BLOCKSTACK_O_BLOCKS_CODE, C::BLOCKSTACK_CUBE_BLOCKS_CODE}}});
}

void ArcadeSecretCodeVO::createSheepBounceSecretCodeVO() {
  create({{CONFLICTING_GROUP_CHARACTER,
           {C::SHEEP_WHITE_SHEEP_CODE, C::SHEEP_BLACK_SHEEP_CODE, C::SHEEP_BLUE_SHEEP_CODE,
            C::SHEEP_PINK_SHEEP_CODE, C::SHEEP_GREEN_SHEEP_CODE, C::SHEEP_WORD_MONSTER_CODE,
            C::SHEEP_KOALA_CODE, C::SHEEP_PENPEN_CODE}},
          {CONFLICTING_GROUP_PICKUPS,
           {C::SHEEP_ALL_BOUNCERS_CODE, C::SHEEP_ALL_MULTIBALL_CODE, C::SHEEP_ALL_POINTS_PICKUPS_CODE}}});
}

void ArcadeSecretCodeVO::createTurtleKnockSecretCodeVO() {
  // Built from the game's whole list, so a code added there joins this group.
  Group gravity{CONFLICTING_GROUP_GRAVITY, {}};
  for (const common::SecretCodeObject& code : C::TURTLE_KNOCK_CODES_AR) gravity.codes.push_back(code.code);
  create({gravity});
}

void ArcadeSecretCodeVO::create(std::vector<Group> groups) {
  ArcadeSecretCodeVO& codes = getInstance();
  // With Penpen's groups in place, a call for Block Stack changes nothing until clearVO() has run.
  if (codes.groups_.empty()) codes.groups_ = std::move(groups);
}

void ArcadeSecretCodeVO::enableCode(const std::string& code) {
  // Erases the whole group, the new code included, which is why the insertion comes afterwards.
  // With jelly on, enabling ice leaves only ice.
  for (const Group& group : groups_)
    if (std::find(group.codes.begin(), group.codes.end(), code) != group.codes.end())
      for (const std::string& other : group.codes) enabled_.erase(other);
  enabled_.insert(code);
  aCodeHasBeenUsedInThisGame_ = true;
}

std::string ArcadeSecretCodeVO::whichGroupCodeIsEnabled(std::string_view groupName) const {
  for (const Group& group : groups_)
    if (group.name == groupName)
      for (const std::string& code : group.codes)
        if (isCodeEnabled(code)) return code;
  return {};
}

void ArcadeSecretCodeVO::clearVO() {
  groups_.clear();
  enabled_.clear();
  aCodeHasBeenUsedInThisGame_ = false;
}

}  // namespace arcade
