#include <cstdio>
#include <exception>

#include "bench/Figures.h"

void figures::print(std::string_view name, double value, std::string_view unit) {
  std::printf("%.*s: %.3g %.*s\n", static_cast<int>(name.size()), name.data(), value, static_cast<int>(unit.size()),
              unit.data());
  std::fflush(stdout);
}

int main(int count, char** words) try {
  if (count > 1 && words[1] == std::string_view("--first-picture")) showFirstPicture();
  measureStart();
  measureStillScreen();
  measureEvents();
  measureFrame();
  measureClips();
  measureWords();
  return 0;
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 1;
}
