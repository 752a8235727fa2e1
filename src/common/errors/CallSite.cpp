#include "common/errors/CallSite.h"

namespace common {

namespace {

// Without result, class, arguments and what follows them; a lambda counts for the function that holds it.
std::string plainName(std::string signature) {
  for (const char* anonymous : {"{anonymous}::", "(anonymous namespace)::"}) {
    const auto place = signature.find(anonymous);
    if (place != std::string::npos) signature.erase(place, std::string(anonymous).size());
  }
  signature = signature.substr(0, signature.find('('));
  const auto before = signature.find_last_of(" :*&");
  return before == std::string::npos ? signature : signature.substr(before + 1);
}

}  // namespace

CallSite::CallSite(const std::source_location& place)
    : file(place.file_name()), functionName(plainName(place.function_name())), line(place.line()) {
  file = file.substr(file.rfind('/') + 1);
  className = file.substr(0, file.find('.'));
}

}  // namespace common
