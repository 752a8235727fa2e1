#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "stage/values/Value.h"

namespace stage {

// The named values of a query or a form, in their order. Names are compared exactly; a bracketed one, as
// options[subjects][0], is a name like any other.
class Variables {
 public:
  Variables() = default;
  // Reads "name=value&…"; percent escapes are decoded and "+" is a blank. What stands before a "?" is no part
  // of it.
  static Variables parse(std::string_view query);

  // Takes the place of an earlier value of this name. The value is kept as its text.
  void set(std::string_view name, const Value& value);
  // "" when there is none; has() tells them apart.
  const std::string& get(std::string_view name) const;
  bool has(std::string_view name) const;
  void remove(std::string_view name);
  bool empty() const { return pairs_.empty(); }
  const std::vector<std::pair<std::string, std::string>>& pairs() const { return pairs_; }

  // "name=value&…", percent-encoded.
  std::string encoded() const;

 private:
  std::vector<std::pair<std::string, std::string>> pairs_;
};

}  // namespace stage
