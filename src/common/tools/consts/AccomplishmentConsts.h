#pragma once

namespace common {

// The words of the records that are sent to the server after an exercise, a game or a spin of the prize
// wheel.
struct AccomplishmentConsts {
  // Types of records
  static constexpr const char* TYPE_GAME = "game";
  static constexpr const char* TYPE_EXERCISE = "exercise";
  static constexpr const char* TYPE_PRIZEWHEEL = "prizeWheel";
  static constexpr const char* TYPE_QUESTS = "quests";

  // Names of records
  static constexpr const char* NAME_PRIZE_WHEEL = "prizewheel";
  static constexpr const char* NAME_BREAKOUT_PENGUIN = "breakout_penguin";
  static constexpr const char* NAME_WHACK_A_PIRATE = "whack_a_pirate";
  static constexpr const char* NAME_TREASURE_CRAB = "treasure_crab";
  static constexpr const char* NAME_SHEEP_BOUNCE = "sheep_bounce";
  static constexpr const char* NAME_PENPEN = "penpen";
  static constexpr const char* NAME_BLOCK_STACK = "block_stack";
  static constexpr const char* NAME_TURTLE_KNOCK = "turtle_knock";
  static constexpr const char* NAME_QUESTS = "quests";

  // Milestones
  static constexpr const char* MS_PRIZE_WHEEL_5_CREDITS = "credits_5";
  static constexpr const char* MS_PRIZE_WHEEL_10_CREDITS = "credits_10";
  static constexpr const char* MS_PRIZE_WHEEL_50_CREDITS = "credits_50";
  static constexpr const char* MS_PRIZE_WHEEL_MYSTERY_ITEM = "mystery_item";
  static constexpr const char* MS_PRIZE_WHEEL_TREASURE_CHEST = "treasure_chest";
  static constexpr const char* MS_MINIGAME_1 = "minigame_1";
  static constexpr const char* MS_MINIGAME_2 = "minigame_2";
  static constexpr const char* MS_MINIGAME_3 = "minigame_3";
  static constexpr const char* MS_MINIGAME_4 = "minigame_4";
  static constexpr const char* MS_SHEEP_BOUNCE_BLUE_SHEEP = "sheep_bounce_blue_sheep";
  static constexpr const char* MS_SHEEP_BOUNCE_BLACK_SHEEP = "sheep_bounce_black_sheep";
  static constexpr const char* MS_SHEEP_BOUNCE_PINK_SHEEP = "sheep_bounce_pink_sheep";
  static constexpr const char* MS_PENPEN_COMPLETE_NO_CODE = "penpen_complete_no_code";
  static constexpr const char* MS_PENPEN_COMPLETE_WITH_CODE = "penpen_complete_with_code";
  static constexpr const char* MS_BLOCK_STACK_ROOKIE_HEIGHT = "block_stack_rookie";
  static constexpr const char* MS_BLOCK_STACK_EXPERT_HEIGHT = "block_stack_expert";
  static constexpr const char* MS_BLOCK_STACK_PROFESSOR_HEIGHT = "block_stack_professor";
  static constexpr const char* MS_TURTLE_KNOCK_COMPLETE_WORLD_1 = "turtle_knock_complete_world_1";
  static constexpr const char* MS_TURTLE_KNOCK_COMPLETE_WORLD_2 = "turtle_knock_complete_world_2";
  static constexpr const char* MS_TURTLE_KNOCK_COMPLETE_WORLD_3 = "turtle_knock_complete_world_3";

  // None (null) for a level that has no milestone; from 4 on that is reported.
  static const char* getMinigameMilestoneFromLevel(double level);
};

}  // namespace common
