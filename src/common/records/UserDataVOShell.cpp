/*
 * Turns a game's stored record into text and back, and merges two such records.
 */
#include "common/records/UserDataVOShell.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "common/tools/QMJson.h"
#include "stage/values/Text.h"

namespace common {

void UserDataVOShell::decode(const std::string& data) {
  // Blank text and JSON that is not a record both end as an empty record, so dataObj_ is a record
  // after every decode().
  const stage::Value stored = stage::text::isBlank(data) ? stage::Value() : QMJson::parse(data);
  dataObj_ = stored.isRecord() ? stored : stage::Value::record();
}

stage::Value UserDataVOShell::encode() const {
  return stage::Record{{"key", key()}, {"data", QMJson::stringify(dataObj_)}};
}

// Stored {a: 3, b: true, c: 1} with own {a: 5, b: false} gives {a: 5, b: false, c: 1}. A flag the
// store lacks keeps its own value.
stage::Value UserDataVOShell::join(const stage::Value& stored, const stage::Value& own) {
  if (own.isNone()) return stored;
  if (own.isNumber()) return std::max(wholeNumber(stored), wholeNumber(own));
  if (own.kind() == stage::Value::Kind::FLAG) return own.toFlag() && (stored.isNone() || stored.toFlag());
  if (!own.isRecord() || !stored.isRecord()) return own;
  stage::Value joined = stored.copy();
  for (const auto& [name, member] : own.members()) joined.set(name, join(stored.get(name), member));
  return joined;
}

// Fractions, negative numbers and those above the 32-bit range become 0, so they never win against
// a valid number in join().
std::uint32_t UserDataVOShell::wholeNumber(const stage::Value& value) {
  if (!value.isNumber()) return 0;
  const double number = value.toNumber();
  const bool isWhole =
      number >= 0 && number <= std::numeric_limits<std::uint32_t>::max() && number == std::floor(number);
  return isWhole ? static_cast<std::uint32_t>(number) : 0;
}

}  // namespace common
