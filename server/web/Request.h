#pragma once

#include <map>
#include <string>

// A request as the routes see it: every text percent-decoded, the address split by the route's pattern.
struct Request {
  std::string method;
  std::string path;
  std::map<std::string, std::string> parts;      // what stood at {name} in the route's pattern
  std::map<std::string, std::string> variables;  // of the query, and of a form or JSON body
  std::string body;
  std::string session;    // value of the session cookie
  std::string repeatKey;  // the same when the request is sent again; empty when it has none
  int port = 0;           // of the school
  int peerPort = 0;       // of the sender
  int student = 0;        // who sent it, once the reception has let it in; 0 = nobody in particular

  const std::string& part(const std::string& name) const;
  // Empty when the variable did not come.
  const std::string& variable(const std::string& name) const;
  // The variable as a whole number; a Refusal when it is none.
  int number(const std::string& name) const;
};
