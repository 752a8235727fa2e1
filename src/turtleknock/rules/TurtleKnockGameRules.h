#pragma once

#include "stage/drawing/Geometry.h"

namespace turtleknock {

// The tuning of play. Lengths are design pixels, angles degrees, timers milliseconds, delays of sounds
// seconds.
struct TurtleKnockGameRules {
  // Camera
  static constexpr double AUTO_PAN_X_BUFFER = 50;
  static constexpr int COURSE_PREVIEW_DELAY = 120;  // steps
  static constexpr double AUTO_PAN_SPEED = 8;       // a step
  static constexpr double MIN_AUTO_PAN_X = 20;
  static constexpr double MIN_CAMERA_X = 0;
  static constexpr double MAX_CAMERA_X = 2000;

  // Scene
  static constexpr stage::Point BOAT{20, 533};
  // Where the bonus for a shot rises, in full view.
  static constexpr stage::Point BONUS{BOAT.x + 50, BOAT.y};
  static constexpr stage::Point CANNON{60, 555};
  static constexpr double WATER_Y_POS = 593;
  static constexpr double WATER_SURFACE_Y_POS = 590;
  static constexpr stage::Rectangle WATER_BODY{-150, 593, 3990, 175};
  static constexpr stage::Rectangle SEAFLOOR{0, 768, 3840, 5};
  static constexpr double SEAWEED_Y_POS = 680;
  static constexpr double POBS_LEFT_EXIT_X = -150;
  static constexpr double POBS_RIGHT_EXIT_X = 2000;

  // Clouds
  static constexpr int CLOUD_COUNT = 5;
  static constexpr double INITIAL_CLOUDS_MIN_X = 0;
  static constexpr double INITIAL_CLOUDS_MAX_X = 1280;
  static constexpr double RECYCLED_CLOUDS_MIN_X = 1280;
  static constexpr double RECYCLED_CLOUDS_MAX_X = 1310;
  static constexpr double CLOUDS_MIN_Y = 100;
  static constexpr double CLOUDS_MAX_Y = 300;
  static constexpr double CLOUDS_MIN_X_VELOC = 2;  // tenths of a pixel a step
  static constexpr double CLOUDS_MAX_X_VELOC = 5;
  static constexpr double CLOUDS_STAGE_EXIT_X = -200;

  // Aiming, firing and damage
  static constexpr double MIN_CANNON_ANGLE = 0;
  static constexpr double MAX_CANNON_ANGLE = 87;
  static constexpr double FIRE_POWER = 450;
  static constexpr double JOYSTICK_MULTIPLIER = 5;  // divides the joystick's way
  static constexpr double ELASTIC_POB_BOUNCE_MULTI = 1.2;
  static constexpr double MIN_DAMAGE = 50;
  static constexpr double CANNONBALL_DAMAGE_MULTIPLIER = 3;
  static constexpr double MAX_DAMAGE_THRESHOLD = 1500;
  static constexpr double BLAST_RADIUS = 200;
  static constexpr double BLAST_FORCE = 10;
  static constexpr double BOMB_BLAST_DAMAGE_MULTIPLIER = 5;

  // Points
  static constexpr double POINTS_WET_TURTLE = 1000;
  static constexpr double POINTS_WET_WOOD_SMALL = 100;
  static constexpr double POINTS_WET_WOOD_MED = 150;
  static constexpr double POINTS_WET_WOOD_LARGE = 300;
  static constexpr double POINTS_WET_CRATE = 300;
  static constexpr double POINTS_WET_STONE_SMALL = 100;
  static constexpr double POINTS_WET_STONE_MED = 150;
  static constexpr double POINTS_WET_STONE_THIN = 300;
  static constexpr double POINTS_WET_STONE_LARGE = 600;
  static constexpr double POINTS_WET_GLASS_SMALL = 100;
  static constexpr double POINTS_WET_GLASS_MED = 150;
  static constexpr double POINTS_WET_GLASS_THIN = 300;
  static constexpr double POINTS_WET_GLASS_LARGE = 600;
  static constexpr double POINTS_WET_WHEEL = 300;
  static constexpr double POINTS_WET_OIL_DRUM = 300;
  static constexpr double POINTS_EXPLODE_BOMB = 600;
  static constexpr double POINTS_EXPLODE_WOOD = 150;
  static constexpr double POINTS_EXPLODE_GLASS = 150;
  static constexpr double POINTS_REMAINING_SHOTS = 1000;

  // End of a round
  static constexpr double REMAINING_SHOTS_BONUS_TIMER_DUR = 300;
  static constexpr double END_OF_ROUND_TIMER_DUR = 1000;
  static constexpr double MIN_ANGULAR_VEL = 3;
  static constexpr double MIN_LINEAR_VEL = 3;
  static constexpr int MAX_NUM_OF_SLEEPING_BODY_CHECKS = 10;
  // Before a new level is shown.
  static constexpr int SETTLING_STEPS = 180;

  static constexpr stage::Point EARTH_GRAVITY{0, 600};
  // That of the secret code which is on, Earth's without one.
  static stage::Point gravity();
};

}  // namespace turtleknock
