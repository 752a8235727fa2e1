#include "stage/values/Json.h"

#include <nlohmann/json.hpp>

namespace stage::json {

namespace {

using Library = nlohmann::json;

[[noreturn]] void refuseDepth() { throw JsonError("nested deeper than " + std::to_string(MAX_DEPTH)); }

// Builds the Value while the text is read.
class Builder : public Library::json_sax_t {
 public:
  Value result;

  bool null() override { return put(Value()); }
  bool boolean(bool flag) override { return put(flag); }
  bool number_integer(std::int64_t number) override { return put(number); }
  bool number_unsigned(std::uint64_t number) override { return put(number); }
  bool number_float(double number, const std::string&) override { return put(number); }
  bool string(std::string& text) override { return put(std::move(text)); }
  bool binary(Library::binary_t&) override { return false; }
  bool start_object(std::size_t) override { return open(Value::record()); }
  bool start_array(std::size_t) override { return open(Value::list()); }
  bool end_object() override { return close(); }
  bool end_array() override { return close(); }
  bool key(std::string& name) override {
    names_.back() = std::move(name);
    return true;
  }
  // The library's own words would repeat a piece of the text, which may be a secret.
  bool parse_error(std::size_t place, const std::string&, const nlohmann::detail::exception&) override {
    throw JsonError("no JSON from byte " + std::to_string(place) + " on");
  }

 private:
  bool put(Value value) {
    if (open_.empty())
      result = std::move(value);
    else if (open_.back().isList())
      open_.back().push(std::move(value));
    else
      open_.back().set(names_.back(), std::move(value));
    return true;
  }
  bool open(const Value& value) {
    if (open_.size() == MAX_DEPTH) refuseDepth();
    put(value);
    open_.push_back(value);
    names_.emplace_back();
    return true;
  }
  bool close() {
    open_.pop_back();
    names_.pop_back();
    return true;
  }

  std::vector<Value> open_;
  std::vector<std::string> names_;
};

std::string quoted(std::string text) {
  return Library(std::move(text)).dump(-1, ' ', false, Library::error_handler_t::replace);
}

void append(std::string& text, const Value& value, int depth) {
  if (depth > MAX_DEPTH) refuseDepth();
  switch (value.kind()) {
    case Value::Kind::NONE:
    case Value::Kind::FUNCTION: text += "null"; return;
    case Value::Kind::FLAG: text += value.toText(); return;
    case Value::Kind::NUMBER: text += std::isfinite(value.toNumber()) ? value.toText() : "null"; return;
    case Value::Kind::TEXT: text += quoted(value.text()); return;
    case Value::Kind::OBJECT:
      if (const auto* writable = dynamic_cast<const JsonWritable*>(value.as<Object>()))
        append(text, writable->jsonValue(), depth + 1);
      else
        text += quoted(value.toText());
      return;
    case Value::Kind::LIST:
      text += '[';
      for (const Value& item : value.items()) {
        if (&item != &value.items().front()) text += ',';
        append(text, item, depth + 1);
      }
      text += ']';
      return;
    case Value::Kind::RECORD:
      text += '{';
      for (const auto& [name, member] : value.members()) {
        if (text.back() != '{') text += ',';
        text += quoted(name) + ':';
        append(text, member, depth + 1);
      }
      text += '}';
      return;
  }
}

}  // namespace

Value parse(std::string_view text) {
  Builder builder;
  Library::sax_parse(text, &builder);
  return builder.result;
}

std::string write(const Value& value) {
  std::string text;
  append(text, value, 0);
  return text;
}

}  // namespace stage::json
