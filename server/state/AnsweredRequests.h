#pragma once

#include "server/web/Reply.h"

#include <functional>
#include <string>

class Database;
struct Request;

// Sees to it that a request which is sent again, because its answer was lost, has its effect only once.
class AnsweredRequests {
 public:
  explicit AnsweredRequests(Database& database);

  // Carries out the request and keeps the reply, both or neither; for one that was carried out before, gives
  // the kept reply, with status 208 after a new sign-in, which has told the student's balance since. Only
  // requests with a time stamp or a key of their own can be told from new ones.
  Reply once(const Request& request, const std::function<Reply(const Request&)>& handler);

 private:
  Database& database_;
};
