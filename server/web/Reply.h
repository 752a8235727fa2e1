#pragma once

#include <nlohmann/json_fwd.hpp>
#include <string>

// What the school answers. `sent` below 1 breaks the reply off at that share of its body; `dropped` closes
// the connection without a status.
struct Reply {
  int status = 200;
  std::string type = "text/plain; charset=utf-8";
  std::string body;
  std::string session;  // a new value for the session cookie
  double sent = 1;
  bool dropped = false;

  static Reply json(const nlohmann::json& value, int status = 200);
  static Reply xml(std::string document);
  static Reply text(std::string text, int status = 200);
  static Reply sound(std::string mp3);
  static Reply picture(std::string svg);
};
