/*
 * Keeps a game's numbers in dataObj_, where raise() lets them only grow, and joins them with what
 * the server sends. belongTo() empties the record when the student changes, so that two students'
 * numbers are never joined.
 */
#include "arcade/records/ArcadeUserDataVOShell.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "stage/values/Text.h"

namespace arcade {

using stage::Value;

namespace {

// An empty text or "null" counts as a student without data and gives an empty record. Broken JSON
// gives a value that decode() reports and drops.
Value read(const std::string& data) {
  const std::string text = stage::text::trim(data);
  if (text.empty() || text == "null") return Value::record();
  try {
    return common::QMJson::parse(text);
  } catch (const stage::JsonError&) {
    return {};
  }
}

}  // namespace

std::uint32_t ArcadeUserDataVOShell::number(std::string_view name) const {
  return wholeNumber(dataObj_.get(name));
}

void ArcadeUserDataVOShell::raise(std::string_view name, std::uint32_t value) {
  // With 10 stored, 7 is ignored and 12 is taken. A missing member is written even when the value
  // is 0.
  if (value > number(name) || !dataObj_.has(name)) dataObj_.set(name, value);
}

void ArcadeUserDataVOShell::setAllTimeHighScore(std::uint32_t value) {
  if (!ArcadeSecretCodeVO::getInstance().aCodeHasBeenUsedInThisGame()) raise(ALL_TIME_HIGH_SCORE, value);
}

void ArcadeUserDataVOShell::decode(const std::string& data) {
  const Value stored = read(data);
  if (!stored.isRecord())
    return common::QMLogger::error(common::QMError("The stored user data is no record"),
                                   stage::Record{{"key", key()}, {"data", data}});
  dataObj_ = join(stored, dataObj_);
  isLoaded_ = true;
}

void ArcadeUserDataVOShell::belongTo(int userId) {
  if (userId != userId_) clear();
  userId_ = userId;
}

void ArcadeUserDataVOShell::clear() {
  dataObj_ = Value::record();
  isLoaded_ = false;
}

}  // namespace arcade
