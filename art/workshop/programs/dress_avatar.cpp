// dress_avatar ART-FOLDER [--check]: makes the avatar's pictures and thumbnails from the parts in
// models/avatar/ and names those that change. With --check it writes nothing; exit code 1 if there are any.
#include <cstdio>
#include <string_view>

#include "workshop/Tailor.h"

int main(int count, char** arguments) {
  const bool onlyChecks = count == 3 && std::string_view(arguments[2]) == "--check";
  if (count != 2 && !onlyChecks) return std::puts("dress_avatar ART-FOLDER [--check]"), 2;
  try {
    const auto changed = workshop::Tailor(arguments[1]).dressAll(!onlyChecks);
    for (const auto& picture : changed) std::printf("%s\n", picture.c_str());
    return onlyChecks && !changed.empty() ? 1 : 0;
  } catch (const std::exception& fault) {
    std::fprintf(stderr, "%s\n", fault.what());
    return 2;
  }
}
