#pragma once

#include <string>
#include <utility>
#include <variant>
#include <vector>

#include "stage/values/Variables.h"

namespace stage {

// What a Transfer sends. Names in the address are percent-encoded by whoever builds it.
struct Request {
  std::string url;
  // GET, POST, PUT, DELETE, HEAD or OPTIONS.
  std::string method = "GET";
  // Variables: a form when the method is POST, else the address's query. A text: the body, unchanged.
  std::variant<Variables, std::string> data{};
  // Of a body text.
  std::string contentType{};
  std::vector<std::pair<std::string, std::string>> headers{};
  // Of a file: may take its time, and goes on to where a redirection points, at most 5 times, never from
  // https to http.
  bool isDownload = false;
};

}  // namespace stage
