#pragma once

namespace common {

// For each arcade game the key by which the menu asks for it, its id on the server and its price in credits.
struct ArcadeConsts {
  static constexpr const char* SHEEP_BOUNCE_TITLE = "bouncingsheep";
  static constexpr int SHEEP_BOUNCE_GAME_ID = 5;
  static constexpr int SHEEP_BOUNCE_COST_PER_PLAY = 10;

  static constexpr const char* PENPEN_TITLE = "bird";
  static constexpr int PENPEN_GAME_ID = 7;
  static constexpr int PENPEN_COST_PER_PLAY = 10;

  static constexpr const char* TURTLE_KNOCK_TITLE = "turtleknock";
  static constexpr int TURTLE_KNOCK_GAME_ID = 4;
  static constexpr int TURTLE_KNOCK_COST_PER_PLAY = 10;

  static constexpr const char* BLOCK_STACK_TITLE = "block";
  static constexpr int BLOCK_STACK_GAME_ID = 6;
  static constexpr int BLOCK_STACK_COST_PER_PLAY = 10;

  static constexpr const char* KOALA_LAUNCH_TITLE = "koalalaunch";
  static constexpr int KOALA_LAUNCH_GAME_ID = -1;
  static constexpr int KOALA_LAUNCH_COST_PER_PLAY = 10;
};

}  // namespace common
