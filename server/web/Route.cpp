/*
 * Compares a request's method and address with one route, piece by piece, and collects what stands
 * at the placeholders.
 */
#include "server/web/Route.h"

#include "server/web/Text.h"

namespace {

bool partMatches(const std::string& pattern, const std::string& part,
                 std::map<std::string, std::string>& parts) {
  const std::size_t open = pattern.find('{');
  if (open == std::string::npos) return pattern == part;
  const std::size_t close = pattern.find('}');
  const std::string before = pattern.substr(0, open);
  const std::string after = pattern.substr(close + 1);
  // For "{node}.json" and "12.json", before is empty, after is ".json" and node becomes "12". A
  // bare ".json" is no longer than before and after together, so it fails: a placeholder needs at
  // least one character.
  if (part.size() <= before.size() + after.size() || !part.starts_with(before) || !part.ends_with(after)) {
    return false;
  }
  parts[pattern.substr(open + 1, close - open - 1)] =
      part.substr(before.size(), part.size() - before.size() - after.size());
  return true;
}

}  // namespace

bool Route::matches(const std::string& sentMethod, const std::vector<std::string>& address,
                    std::map<std::string, std::string>& parts) const {
  const std::vector<std::string> wanted = split(pattern, '/');
  if (sentMethod != method || wanted.size() != address.size()) return false;
  // An earlier route may have stored parts before it failed at a later piece.
  parts.clear();
  for (std::size_t i = 0; i < wanted.size(); ++i) {
    if (!partMatches(wanted[i], address[i], parts)) return false;
  }
  return true;
}
