#pragma once

namespace penpen {

// The numbers of the game. Lengths are design pixels, times and speeds count frames.
struct PenpenGameRules {
  static constexpr double STARTING_FUEL_AMOUNT = 1000;
  static constexpr double FUEL_BONUS_AMOUNT = 1000;
  static constexpr double FUEL_BURN_RATE = 5;
  static constexpr int STARTING_LIFE_COUNT = 10;
  static constexpr int MAX_LIVES = 25;

  static constexpr double PENPEN_ORIG_X = 130;
  static constexpr double PENPEN_ORIG_Y = 250;
  static constexpr double ORIG_X_VELOC = 10;
  static constexpr double ORIG_Y_VELOC = -12;
  // Thrust is added only while the penguin rises more slowly than this.
  static constexpr double MAX_Y_VELOC = -17;
  static constexpr double Y_ACCEL_THRUST = -1.25;
  static constexpr double Y_ACCEL_GRAVITY = 0.5;
  static constexpr double TOP_BOUNDARY = 90;
  static constexpr double BOTTOM_BOUNDARY = 780;
  static constexpr double PENPEN_BUMP_Y = 20;

  static constexpr int RED_FISH_POINTS = 500;
  static constexpr int GOLD_FISH_POINTS = 200;
  static constexpr int SILV_FISH_POINTS = 100;

  // Things of a level stand on stage while they are between these two lines, which travel with the penguin.
  static constexpr double ORIG_STAGE_PREP_X = 1920;
  static constexpr double ORIG_STAGE_EXIT_X = -100;
  static constexpr double TOTAL_POB_STAGE_WIDTH = ORIG_STAGE_PREP_X - ORIG_STAGE_EXIT_X;
  static constexpr double ORIG_BG_KILL_X = 0;

  static constexpr double ALPHA_FOR_HIT_OBSTACLES = 0.5;
  static constexpr double ALPHA_FOR_CRASHED_PENPEN = 0.5;
  static constexpr double ALPHA_FOR_GHOST_PENPEN = 0.5;
  static constexpr double ALPHA_FOR_HEALTHY_PENPEN = 1;

  static constexpr int NUM_MOUNTAIN_LEVELS = 6;
  static constexpr int NUM_WATER_LEVELS = 6;
  static constexpr int NUM_CAVE_LEVELS = 4;

  static constexpr double MIDDLEGROUND_X_RATIO = 0.4;
  static constexpr double FOREGROUND_X_RATIO = 0.6;

  static constexpr double WATER_OBST_Y_VELOC = 2;

  static constexpr int SLOWMO_COUNTS_UNTIL_START_EXITING = 300;
  static constexpr int SLOWMO_COUNTS_UNTIL_FINISH_EXITING = 360;
  static constexpr double SLOWMO_FUEL_BURN_RATE = 2.5;
  static constexpr double SLOWMO_X_VELOC = 5;
  static constexpr double SLOWMO_Y_ACCEL_THRUST = -0.75;
  static constexpr double SLOWMO_Y_ACCEL_GRAVITY = 0.3;
  static constexpr double SLOWMO_WATER_OBST_Y_VELOC = 0.2;
};

}  // namespace penpen
