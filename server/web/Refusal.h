#pragma once

#include <stdexcept>
#include <string>

// Thrown by whoever finds that a request can't be granted; the listener answers with its status and text.
struct Refusal : std::runtime_error {
  Refusal(int status, const std::string& text) : std::runtime_error(text), status(status) {}
  int status;
};
