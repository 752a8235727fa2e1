/*
 * Turns the secret code that is enabled in the gravity group into a vector for the game's physics.
 * The first entry of the table with that code wins, and Earth's gravity stands in when none fits.
 */
#include "turtleknock/rules/TurtleKnockGameRules.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"

namespace turtleknock {

namespace {

using C = arcade::SecretCodeConsts;

struct Gravity {
  const char* code;
  stage::Point vector;
};

// Positive y pulls down the screen, as Earth's 600 does, so -10 lets things drift slowly upwards.
constexpr Gravity GRAVITIES[] = {
    {C::TK_NEGATIVE_GRAVITY_CODE, {0, -10}}, {C::TK_ZERO_GRAVITY_CODE, {0, 0}},
    {C::TK_MOON_GRAVITY_CODE, {0, 100}},     {C::TK_MERCURY_GRAVITY_CODE, {0, 226}},
    {C::TK_VENUS_GRAVITY_CODE, {0, 544}},    {C::TK_EARTH_GRAVITY_CODE, TurtleKnockGameRules::EARTH_GRAVITY},
    {C::TK_MARS_GRAVITY_CODE, {0, 227}},     {C::TK_JUPITER_GRAVITY_CODE, {0, 1520}},
    {C::TK_SATURN_GRAVITY_CODE, {0, 640}},   {C::TK_URANUS_GRAVITY_CODE, {0, 533}},
    {C::TK_NEPTUNE_GRAVITY_CODE, {0, 684}},
};

}  // namespace

stage::Point TurtleKnockGameRules::gravity() {
  using Codes = arcade::ArcadeSecretCodeVO;
  // Held as a std::string, so that == below compares the characters and not the pointers.
  const std::string enabled = Codes::getInstance().whichGroupCodeIsEnabled(Codes::CONFLICTING_GROUP_GRAVITY);
  for (const Gravity& gravity : GRAVITIES)
    if (enabled == gravity.code) return gravity.vector;
  return EARTH_GRAVITY;
}

}  // namespace turtleknock
