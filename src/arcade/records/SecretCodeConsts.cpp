/*
 * Pairs the codes of each game with a short text, and offers every table to other code as a span.
 * The spans copy nothing; they point into the arrays here, which exist for as long as the program
 * runs.
 */
#include "arcade/records/SecretCodeConsts.h"

namespace arcade {

namespace {

using C = SecretCodeConsts;
using Code = common::SecretCodeObject;

// The three fish codes exclude one another in ArcadeSecretCodeVO; the last two rows are in no
// group there.
constexpr Code PENPEN[] = {
    {C::PENPEN_CHEAT_ALL_RED_FISH_CODE, "All Red Fish"},
    {C::PENPEN_CHEAT_ALL_GOLD_FISH_CODE, "All Gold Fish"},
    {C::PENPEN_CHEAT_ALL_SILVER_FISH_CODE, "All Silver Fish"},
    {C::PENPEN_CHEAT_UNLIMITED_LIVES_CODE, "Unlimited Lives"},
    {C::PENPEN_CHEAT_GHOST_CODE, "Mists mode"},
};

// The rows are five block types, three shapes and the sticky code. A new type or shape has to be
// added to its group in ArcadeSecretCodeVO as well, or it would stay on beside the others.
constexpr Code BLOCKSTACK[] = {
    {C::BLOCKSTACK_ICE_BLOCKS_CODE, "All ice blocks"},
    {C::BLOCKSTACK_JELLY_BLOCKS_CODE, "All jelly blocks"},
    {C::BLOCKSTACK_WOOD_BLOCKS_CODE, "All wood blocks"},
    {C::BLOCKSTACK_STONE_BLOCKS_CODE, "All stone blocks"},
    {C::BLOCKSTACK_METAL_BLOCKS_CODE, "All metal blocks"},
    {C::BLOCKSTACK_STRAIGHT_BLOCKS_CODE, "Straight blocks"},
    {C::BLOCKSTACK_O_BLOCKS_CODE, "Big-O blocks"},
    {C::BLOCKSTACK_CUBE_BLOCKS_CODE, "Cube blocks"},
    {C::BLOCKSTACK_STICKY_BLOCKS_CODE, "Blocks stick to each other"},
};

// Every row belongs to one of the game's two groups: the first eight choose the character, the
// last three the pickups.
constexpr Code SHEEP[] = {
    {C::SHEEP_WHITE_SHEEP_CODE, "White sheep"},
    {C::SHEEP_GREEN_SHEEP_CODE, "Green sheep"},
    {C::SHEEP_BLACK_SHEEP_CODE, "Black sheep"},
    {C::SHEEP_BLUE_SHEEP_CODE, "Blue sheep"},
    {C::SHEEP_PINK_SHEEP_CODE, "Pink sheep"},
    {C::SHEEP_WORD_MONSTER_CODE, "Word Monster"},
    {C::SHEEP_PENPEN_CODE, "Penpen"},
    {C::SHEEP_KOALA_CODE, "Koala"},
    {C::SHEEP_ALL_POINTS_PICKUPS_CODE, "All stars"},
    {C::SHEEP_ALL_BOUNCERS_CODE, "All bouncers"},
    {C::SHEEP_ALL_MULTIBALL_CODE, "All multi sheep"},
};

// ArcadeSecretCodeVO makes one group of this whole table, so a row added here is switched off by
// any other row, and switches the others off itself.
constexpr Code TURTLE_KNOCK[] = {
    {C::TK_NEGATIVE_GRAVITY_CODE, "Negative gravity"}, {C::TK_ZERO_GRAVITY_CODE, "Zero gravity"},
    {C::TK_MOON_GRAVITY_CODE, "Moon gravity"},         {C::TK_MERCURY_GRAVITY_CODE, "Mercury gravity"},
    {C::TK_VENUS_GRAVITY_CODE, "Venus gravity"},       {C::TK_EARTH_GRAVITY_CODE, "Earth gravity"},
    {C::TK_MARS_GRAVITY_CODE, "Mars gravity"},         {C::TK_JUPITER_GRAVITY_CODE, "Jupiter gravity"},
    {C::TK_SATURN_GRAVITY_CODE, "Saturn gravity"},     {C::TK_URANUS_GRAVITY_CODE, "Uranus gravity"},
    {C::TK_NEPTUNE_GRAVITY_CODE, "Neptune gravity"},
};

}  // namespace

const SecretCodeConsts::List SecretCodeConsts::PENPEN_CODES_AR = PENPEN;
const SecretCodeConsts::List SecretCodeConsts::BLOCKSTACK_CODES_AR = BLOCKSTACK;
const SecretCodeConsts::List SecretCodeConsts::SHEEP_CODES_AR = SHEEP;
// An empty span: a loop over it runs no step, so callers need no special case for this game.
const SecretCodeConsts::List SecretCodeConsts::KOALA_LAUNCH_CODES_AR = {};
const SecretCodeConsts::List SecretCodeConsts::TURTLE_KNOCK_CODES_AR = TURTLE_KNOCK;

}  // namespace arcade
