#pragma once

#include "server/web/RouteTable.h"

struct School;

// The school's door: finds out who sends a request and whether they may, and passes it to its route.
class Reception {
 public:
  explicit Reception(School& school);

  Reply answer(Request& request);

 private:
  void admit(const Route& route, Request& request) const;
  int senderOf(const Request& request, Access access) const;

  School& school_;
  RouteTable routes_;
};
