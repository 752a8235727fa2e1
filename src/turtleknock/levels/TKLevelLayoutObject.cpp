#include "turtleknock/levels/TKLevelLayoutObject.h"

#include <limits>
#include <stdexcept>

namespace turtleknock {

namespace {

double number(const stage::Value& record, std::string_view name) {
  const stage::Value& value = record.get(name);
  return value.isNumber() ? value.toNumber() : std::numeric_limits<double>::quiet_NaN();
}

}  // namespace

TKLevelLayoutObject::TKLevelLayoutObject(const stage::Value& record)
    : numOfShots_(number(record, "numShots")),
      twoStarThreshold_(number(record, "twoStar")),
      threeStarThreshold_(number(record, "threeStar")) {
  const stage::Value& pieces = record.get("levels");
  if (!pieces.isList()) throw std::invalid_argument("a level without a list of pieces");
  for (const stage::Value& piece : pieces.items())
    levelAr_.push_back({TKPobObject::itemTypeNamed(piece.get("className").text()), number(piece, "x"),
                        number(piece, "y"), number(piece, "scale"), number(piece, "rotation")});
}

}  // namespace turtleknock
