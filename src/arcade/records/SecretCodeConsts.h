/*
 * Gives every secret code a name and declares one list of codes for each game. The constants are
 * the common key between these lists, the groups of ArcadeSecretCodeVO and the counts of
 * SecretCodeUserDataVO, so a code has to be the same text in all of them.
 */
#pragma once

#include <span>

#include "common/tools/objects/SecretCodeObject.h"

namespace arcade {

// The secret codes of all arcade games, and for each game the list that its secret-code screen knows.
struct SecretCodeConsts {
  // Codes are told apart by their text alone, so no two may be equal, not even across games. The
  // text is also the member name under which incrementCodeCount() counts a code: changing it
  // starts a new count at 1 and leaves the old one under the old name. For the same reason no code
  // may be spelled like a member of ArcadeUserDataVOShell, such as "gamesStarted".
  static constexpr const char* PENPEN_CHEAT_ALL_RED_FISH_CODE = "oakoakoak";
  static constexpr const char* PENPEN_CHEAT_ALL_GOLD_FISH_CODE = "huntrocks";
  static constexpr const char* PENPEN_CHEAT_ALL_SILVER_FISH_CODE = "copperwiring";
  static constexpr const char* PENPEN_CHEAT_UNLIMITED_LIVES_CODE = "alwaysnimble";
  static constexpr const char* PENPEN_CHEAT_GHOST_CODE = "mists";

  // A constant alone has no effect on the lists: a new code also needs a row in its game's table,
  // and a place in a group if it is to exclude others.
  static constexpr const char* BLOCKSTACK_ICE_BLOCKS_CODE = "snowcones";
  static constexpr const char* BLOCKSTACK_JELLY_BLOCKS_CODE = "gummyfin";
  static constexpr const char* BLOCKSTACK_WOOD_BLOCKS_CODE = "timber";
  static constexpr const char* BLOCKSTACK_STONE_BLOCKS_CODE = "granites";
  static constexpr const char* BLOCKSTACK_METAL_BLOCKS_CODE = "ironsmiths";
  static constexpr const char* BLOCKSTACK_STRAIGHT_BLOCKS_CODE = "plankpile";
  static constexpr const char* BLOCKSTACK_O_BLOCKS_CODE = "bagelring";
  static constexpr const char* BLOCKSTACK_CUBE_BLOCKS_CODE = "squaresquare";
  static constexpr const char* BLOCKSTACK_STICKY_BLOCKS_CODE = "gluedtight";

  static constexpr const char* SHEEP_WHITE_SHEEP_CODE = "cottonball";
  static constexpr const char* SHEEP_GREEN_SHEEP_CODE = "mossyhill";
  static constexpr const char* SHEEP_BLACK_SHEEP_CODE = "coalcellar";
  static constexpr const char* SHEEP_BLUE_SHEEP_CODE = "rainpuddle";
  static constexpr const char* SHEEP_PINK_SHEEP_CODE = "candyfloss";
  static constexpr const char* SHEEP_WORD_MONSTER_CODE = "inkblotter";
  static constexpr const char* SHEEP_PENPEN_CODE = "icefisher";
  static constexpr const char* SHEEP_KOALA_CODE = "gumleaves";
  static constexpr const char* SHEEP_ALL_POINTS_PICKUPS_CODE = "starrynight";
  static constexpr const char* SHEEP_ALL_BOUNCERS_CODE = "springheels";
  static constexpr const char* SHEEP_ALL_MULTIBALL_CODE = "seeingdouble";

  // These need no entry in a group by hand, since the group is made from TURTLE_KNOCK_CODES_AR.
  static constexpr const char* TK_NEGATIVE_GRAVITY_CODE = "upsidedown";
  static constexpr const char* TK_ZERO_GRAVITY_CODE = "weightless";
  static constexpr const char* TK_MOON_GRAVITY_CODE = "moonwalk";
  static constexpr const char* TK_MERCURY_GRAVITY_CODE = "quicksilver";
  static constexpr const char* TK_VENUS_GRAVITY_CODE = "morningstar";
  static constexpr const char* TK_EARTH_GRAVITY_CODE = "homeground";
  static constexpr const char* TK_MARS_GRAVITY_CODE = "rustyplanet";
  static constexpr const char* TK_JUPITER_GRAVITY_CODE = "bigstorm";
  static constexpr const char* TK_SATURN_GRAVITY_CODE = "goldenring";
  static constexpr const char* TK_URANUS_GRAVITY_CODE = "sideways";
  static constexpr const char* TK_NEPTUNE_GRAVITY_CODE = "deepblue";

  using List = std::span<const common::SecretCodeObject>;
  // A list is only a view with a pointer and a length, so copying one is cheap and leaves the
  // codes where they are.
  static const List PENPEN_CODES_AR;
  static const List BLOCKSTACK_CODES_AR;
  static const List SHEEP_CODES_AR;
  static const List KOALA_LAUNCH_CODES_AR;
  static const List TURTLE_KNOCK_CODES_AR;
};

}  // namespace arcade
