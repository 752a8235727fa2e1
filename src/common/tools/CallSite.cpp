#include "common/tools/CallSite.h"

namespace common {

namespace {

// Without the result before it, the arguments and what follows them; a lambda counts for the function that
// holds it.
std::string qualifiedName(std::string signature) {
  for (const std::string anonymous : {"{anonymous}::", "(anonymous namespace)::"}) {
    const auto place = signature.find(anonymous);
    if (place != std::string::npos) signature.erase(place, anonymous.size());
  }
  signature = signature.substr(0, signature.find('('));
  return signature.substr(signature.find_last_of(" *&") + 1);
}

}  // namespace

CallSite::CallSite(const std::source_location& place)
    : file(place.file_name()), functionName(qualifiedName(place.function_name())), line(place.line()) {
  file = file.substr(file.rfind('/') + 1);
  className = file.substr(0, file.find('.'));
  const auto end = functionName.rfind("::");
  if (end == std::string::npos) return;
  const auto start = functionName.rfind("::", end - 1);
  // A function of a namespace has no class, and counts for its file.
  if (start != std::string::npos) className = functionName.substr(start + 2, end - start - 2);
  functionName.erase(0, end + 2);
}

}  // namespace common
