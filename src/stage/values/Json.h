#pragma once

#include <stdexcept>
#include <string>
#include <string_view>

#include "stage/values/Value.h"

namespace stage {

// Why a text is no JSON, and where.
class JsonError : public std::runtime_error {
  using std::runtime_error::runtime_error;
};

// An Object that is more in JSON than its text form.
class JsonWritable {
 public:
  virtual Value jsonValue() const = 0;

 protected:
  ~JsonWritable() = default;
};

namespace json {

constexpr int MAX_DEPTH = 200;

// Throws a JsonError when the text is no JSON or is nested deeper than MAX_DEPTH.
Value parse(std::string_view text);

// Numbers that are none (not-a-number, infinities) and functions become null. Throws a JsonError when the
// value is nested deeper than MAX_DEPTH, as one that holds itself is.
std::string write(const Value& value);

}  // namespace json
}  // namespace stage
