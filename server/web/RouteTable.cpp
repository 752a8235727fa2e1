/*
 * Turns a request's path into decoded, checked parts and offers them to the routes in the order in
 * which they were added. The first match wins, so a specific pattern must be added before a
 * general one that also fits.
 */
#include "server/web/RouteTable.h"

#include "server/web/Refusal.h"
#include "server/web/Text.h"

#include <algorithm>
#include <iterator>

namespace {

// A part may become a file's name, so it must not lead anywhere else.
bool isSound(const std::string& part) {
  return !part.empty() && part != "." && part != ".." &&
         std::none_of(part.begin(), part.end(),
                      [](unsigned char c) { return c < 32 || c == 127 || c == '/' || c == '\\'; });
}

std::vector<std::string> addressParts(const std::string& path) {
  std::vector<std::string> parts = split(path, '/');
  // "/menu/" splits into "", "menu" and "", and loses the last, so it finds the same route as
  // "/menu".
  if (parts.back().empty()) parts.pop_back();
  for (std::size_t i = 1; i < parts.size(); ++i) {
    // Decoding follows the split, so an encoded slash can't make two parts of one; isSound then
    // refuses it.
    parts[i] = percentDecoded(parts[i], false);
    if (!isSound(parts[i])) throw Refusal(400, "The address is not a sound one.");
  }
  return parts;
}

}  // namespace

void RouteTable::add(std::vector<Route> routes) {
  routes_.insert(routes_.end(), std::make_move_iterator(routes.begin()),
                 std::make_move_iterator(routes.end()));
}

// The reference points into routes_, so a later add can invalidate it.
const Route& RouteTable::find(Request& request) const {
  const std::vector<std::string> address = addressParts(request.path);
  for (const Route& route : routes_) {
    if (route.matches(request.method, address, request.parts)) return route;
  }
  throw Refusal(404, "The school has nothing at this address.");
}
