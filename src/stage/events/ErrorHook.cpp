#include "stage/events/ErrorHook.h"

#include <exception>
#include <iostream>

namespace stage {

namespace {

ErrorHook& installed() {
  static ErrorHook hook;
  return hook;
}

std::string textOfCaught() {
  try {
    throw;
  } catch (const std::exception& error) {
    return error.what();
  } catch (...) {
    return "unknown error";
  }
}

}  // namespace

void setErrorHook(ErrorHook hook) { installed() = std::move(hook); }

void reportCaught(std::string_view where) noexcept {
  static bool reporting = false;
  try {
    const std::string text = std::string(where) + ": " + textOfCaught();
    std::cerr << text << std::endl;
    if (reporting || !installed()) return;
    reporting = true;
    installed()(text);
  } catch (...) {
    std::cerr << "the error hook failed" << std::endl;
  }
  reporting = false;
}

}  // namespace stage
