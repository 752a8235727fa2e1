#pragma once

#include "server/web/Reply.h"
#include "server/web/Request.h"

#include <functional>
#include <string>
#include <vector>

// Who may send a request: anybody; a signed-in student; a student who also brings the authenticity token;
// whoever brings a student's web token.
enum class Access { Anybody, Student, StudentWithToken, WebToken };

// One row of the table of everything the school answers. In the pattern "/menu/{node}.json", {node} stands
// for one part of the address, which the handler finds in Request::parts.
struct Route {
  std::string method;
  std::string pattern;
  Access access;
  std::function<Reply(const Request&)> handler;

  // The parts of the address when the request is this route's.
  bool matches(const std::string& method, const std::vector<std::string>& address,
               std::map<std::string, std::string>& parts) const;
};
