/*
 * Looks up a request's parts and variables by name, giving empty text for a missing name, and
 * turns variables into numbers.
 */
#include "server/web/Request.h"

#include "server/web/Refusal.h"
#include "server/web/Text.h"

namespace {

const std::string& valueOf(const std::map<std::string, std::string>& values, const std::string& name) {
  // Static, so that the reference handed out for a missing name stays valid after the return.
  static const std::string none;
  const auto found = values.find(name);
  return found == values.end() ? none : found->second;
}

}  // namespace

const std::string& Request::part(const std::string& name) const { return valueOf(parts, name); }

const std::string& Request::variable(const std::string& name) const { return valueOf(variables, name); }

int Request::number(const std::string& name) const {
  const std::optional<int> number = wholeNumber(variable(name));
  // A missing variable reads as empty text, which is no number either, so it is refused as well.
  if (!number) throw Refusal(422, name + " is not a whole number");
  return *number;
}
