#include "stage/device/Outside.h"

#include <SDL_misc.h>

#include "stage/values/Text.h"

namespace stage {

namespace {

// "" when the address begins with none.
std::string schemeOf(const std::string& address) {
  const auto end = address.find(':');
  if (end == std::string::npos || end == 0 || !text::isPlainLetterOrDigit(address[0])) return "";
  const std::string scheme = text::lowerCase(address.substr(0, end));
  const auto isPart = [](char character) {
    return text::isPlainLetterOrDigit(character) || character == '+' || character == '-' || character == '.';
  };
  return std::all_of(scheme.begin(), scheme.end(), isPart) ? scheme : "";
}

}  // namespace

void Outside::openBySystem(const std::string& address) { SDL_OpenURL(address.c_str()); }

bool Outside::openPage(const std::string& address) {
  const std::string scheme = schemeOf(address);
  return (scheme == "http" || scheme == "https") && openApp(address);
}

bool Outside::openApp(const std::string& address) {
  if (schemeOf(address).empty()) return false;
  opener_(address);
  return true;
}

}  // namespace stage
