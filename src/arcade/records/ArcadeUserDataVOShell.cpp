#include "arcade/records/ArcadeUserDataVOShell.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "stage/values/Text.h"

namespace arcade {

using stage::Value;

namespace {

Value read(const std::string& data) {
  const std::string text = stage::text::trim(data);
  if (text.empty() || text == "null") return Value::record();
  try {
    return common::QMJson::parse(text);
  } catch (const stage::JsonError&) {
    return {};
  }
}

std::uint32_t wholeNumber(const Value& value) {
  if (!value.isNumber()) return 0;
  const double number = value.toNumber();
  const bool isWhole =
      number >= 0 && number <= std::numeric_limits<std::uint32_t>::max() && number == std::floor(number);
  return isWhole ? static_cast<std::uint32_t>(number) : 0;
}

}  // namespace

std::uint32_t ArcadeUserDataVOShell::number(std::string_view name) const {
  return wholeNumber(dataObj_.get(name));
}

void ArcadeUserDataVOShell::raise(std::string_view name, std::uint32_t value) {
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

Value ArcadeUserDataVOShell::join(const Value& stored, const Value& own) const {
  if (own.isNone()) return stored;
  if (own.isNumber()) return std::max(wholeNumber(stored), wholeNumber(own));
  if (own.kind() == Value::Kind::FLAG) return own.toFlag() && (stored.isNone() || stored.toFlag());
  if (!own.isRecord() || !stored.isRecord()) return own;
  Value joined = stored.copy();
  for (const auto& [name, member] : own.members())
    joined.set(name, ArcadeUserDataVOShell::join(stored.get(name), member));
  return joined;
}

void ArcadeUserDataVOShell::belongTo(int userId) {
  if (userId != userId_) clear();
  userId_ = userId;
}

void ArcadeUserDataVOShell::clear() {
  dataObj_ = Value::record();
  isLoaded_ = false;
  isSaveDue = false;
}

}  // namespace arcade
