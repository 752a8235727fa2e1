#pragma once

#include "server/web/Route.h"

#include <vector>

// Finds the route of a request.
class RouteTable {
 public:
  void add(std::vector<Route> routes);

  // Fills in the request's parts. A Refusal when the address is not a sound one or no route's.
  const Route& find(Request& request) const;

 private:
  std::vector<Route> routes_;
};
