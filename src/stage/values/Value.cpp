#include "stage/values/Value.h"

#include <charconv>
#include <stdexcept>

namespace stage {

namespace {

const std::string NO_TEXT;
const List NO_ITEMS;
const Record NO_MEMBERS;
const Value NO_VALUE;

constexpr std::string_view WHITE = " \t\r\n\f\v";

double readNumber(std::string_view text) {
  const auto first = text.find_first_not_of(WHITE);
  if (first == std::string_view::npos) return 0;
  text = text.substr(first, text.find_last_not_of(WHITE) - first + 1);
  if (text.front() == '+') text.remove_prefix(1);
  double number = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  const bool whole = end == text.data() + text.size() && !text.empty();
  return error == std::errc() && whole ? number : std::numeric_limits<double>::quiet_NaN();
}

std::string joined(const List& items) {
  std::string text;
  for (const Value& item : items) {
    if (&item != &items.front()) text += ',';
    text += item.toText();
  }
  return text;
}

}  // namespace

std::string numberText(double number) {
  if (std::isnan(number)) return "NaN";
  if (std::isinf(number)) return number > 0 ? "Infinity" : "-Infinity";
  if (number == 0) return "0";
  char digits[400];
  const auto result = std::to_chars(digits, digits + sizeof(digits), number, std::chars_format::fixed);
  return std::string(digits, result.ptr);
}

std::int32_t toInteger(double number) {
  if (!std::isfinite(number)) return 0;
  constexpr double RANGE = 4294967296.0;
  double rest = std::fmod(std::trunc(number), RANGE);
  if (rest < 0) rest += RANGE;
  return static_cast<std::int32_t>(static_cast<std::uint32_t>(rest));
}

bool Value::toFlag() const {
  switch (kind()) {
    case Kind::NONE: return false;
    case Kind::FLAG: return std::get<bool>(data_);
    case Kind::NUMBER: return std::get<double>(data_) != 0 && !std::isnan(std::get<double>(data_));
    case Kind::TEXT: return !std::get<std::string>(data_).empty();
    default: return true;
  }
}

double Value::toNumber() const {
  switch (kind()) {
    case Kind::NONE: return 0;
    case Kind::FLAG: return std::get<bool>(data_) ? 1 : 0;
    case Kind::NUMBER: return std::get<double>(data_);
    case Kind::TEXT: return readNumber(std::get<std::string>(data_));
    default: return std::numeric_limits<double>::quiet_NaN();
  }
}

std::int32_t Value::toInteger() const { return stage::toInteger(toNumber()); }

std::string Value::toText() const {
  switch (kind()) {
    case Kind::NONE: return "null";
    case Kind::FLAG: return std::get<bool>(data_) ? "true" : "false";
    case Kind::NUMBER: return numberText(std::get<double>(data_));
    case Kind::TEXT: return std::get<std::string>(data_);
    case Kind::LIST: return joined(items());
    case Kind::RECORD: return "[object Object]";
    case Kind::OBJECT: return std::get<Ref<Object>>(data_)->toString();
    case Kind::FUNCTION: return "function Function() {}";
  }
  return "";
}

const std::string& Value::text() const {
  const auto* text = std::get_if<std::string>(&data_);
  return text ? *text : NO_TEXT;
}

List& Value::items() {
  auto* list = std::get_if<std::shared_ptr<List>>(&data_);
  if (!list) throw std::logic_error("not a list");
  return **list;
}

const List& Value::items() const {
  const auto* list = std::get_if<std::shared_ptr<List>>(&data_);
  return list ? **list : NO_ITEMS;
}

std::size_t Value::size() const {
  return isRecord() ? members().size() : std::as_const(*this).items().size();
}

void Value::push(Value item) { items().push_back(std::move(item)); }

Record& Value::members() {
  auto* record = std::get_if<std::shared_ptr<Record>>(&data_);
  if (!record) throw std::logic_error("not a record");
  return **record;
}

const Record& Value::members() const {
  const auto* record = std::get_if<std::shared_ptr<Record>>(&data_);
  return record ? **record : NO_MEMBERS;
}

bool Value::has(std::string_view name) const {
  const Record& record = members();
  return record.find(name) != record.end();
}

const Value& Value::get(std::string_view name) const {
  const Record& record = members();
  const auto found = record.find(name);
  return found == record.end() ? NO_VALUE : found->second;
}

void Value::set(std::string_view name, Value member) {
  members().insert_or_assign(std::string(name), std::move(member));
}

void Value::remove(std::string_view name) {
  Record& record = members();
  const auto found = record.find(name);
  if (found != record.end()) record.erase(found);
}

Value Value::call(const List& arguments) const {
  const auto* function = std::get_if<std::shared_ptr<Function>>(&data_);
  return function ? (**function)(arguments) : Value();
}

Value Value::copy() const {
  if (isList()) {
    List copied;
    for (const Value& item : items()) copied.push_back(item.copy());
    return copied;
  }
  if (isRecord()) {
    Record copied;
    for (const auto& [name, member] : members()) copied.emplace(name, member.copy());
    return copied;
  }
  return *this;
}

}  // namespace stage
