#include "turtleknock/levels/TKPobObject.h"

#include <algorithm>

namespace turtleknock {

namespace {

using P = TKPobObject;

struct Constant {
  std::string_view name;
  std::string_view itemType;
};

constexpr Constant CONSTANTS[] = {
    {"TURTLE_GREEN", P::TURTLE_GREEN},
    {"TURTLE_RED", P::TURTLE_RED},
    {"TURTLE_BLUE", P::TURTLE_BLUE},
    {"BOMB", P::BOMB},
    {"CRATE", P::CRATE},
    {"METAL_MED", P::METAL_MED},
    {"METAL_LARGE", P::METAL_LARGE},
    {"METAL_CORNER", P::METAL_CORNER},
    {"METAL_CIRCLE", P::METAL_CIRCLE},
    {"METAL_SQUARE", P::METAL_SQUARE},
    {"WOOD_LARGE", P::WOOD_LARGE},
    {"WOOD_MED", P::WOOD_MED},
    {"WOOD_SMALL", P::WOOD_SMALL},
    {"STONE_LARGE", P::STONE_LARGE},
    {"STONE_MED", P::STONE_MED},
    {"STONE_SMALL", P::STONE_SMALL},
    {"STONE_THIN", P::STONE_THIN},
    {"GLASS_LARGE", P::GLASS_LARGE},
    {"GLASS_MED", P::GLASS_MED},
    {"GLASS_SMALL", P::GLASS_SMALL},
    {"GLASS_THIN", P::GLASS_THIN},
    {"OIL_DRUM", P::OIL_DRUM},
    {"WHEEL", P::WHEEL},
    {"ELASTIC", P::ELASTIC},
    {"RAFT", P::RAFT},
    {"CANNONBALL", P::CANNONBALL},
};

}  // namespace

std::string_view TKPobObject::itemTypeNamed(std::string_view constantName) {
  const auto* found = std::ranges::find(CONSTANTS, constantName, &Constant::name);
  return found == std::end(CONSTANTS) ? std::string_view() : found->itemType;
}

}  // namespace turtleknock
