#include <cstdio>
#include <filesystem>
#include <iostream>

#include "tour/Step.h"

// Goes through the app as a child would, with pointer and keys only, and without a display:
//
//   tour DIR [WIDTH HEIGHT [tablet]]
//
// On a tablet the pointer is a finger. Writes a numbered picture of every screen to DIR and a line for each
// step, and ends with 0 only if every step came out right.

namespace {

std::string pictureOf(const std::string& folder, int number) {
  char name[16];
  std::snprintf(name, sizeof name, "/%02d.png", number);
  return folder + name;
}

bool take(const tour::Step& step, visit::Visit& visit) {
  try {
    step.act(visit);
    return true;
  } catch (const std::exception& error) {
    std::cout << "   WRONG: " << error.what() << std::endl;
    return false;
  }
}

}  // namespace

int main(int count, char** words) {
  if (count < 2 || count == 3 || count > 5) {
    std::cerr << "tour DIR [WIDTH HEIGHT [tablet]]" << std::endl;
    return 2;
  }
  const std::string folder = words[1];
  std::filesystem::create_directories(folder);
  stage::StartOptions options = stage::StartOptions::driven();
  options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  if (count > 3) {
    options.screenWidth = std::stoi(words[2]);
    options.screenHeight = std::stoi(words[3]);
    options.behaveAsTablet = count == 5;
  }
  visit::Visit visit(options, {"--whole-menu"});
  int number = 0;
  for (const auto chapter : {tour::signingIn, tour::menus, tour::lessons, tour::settings, tour::signingOut}) {
    for (const tour::Step& step : chapter()) {
      const std::string picture = pictureOf(folder, ++number);
      std::cout << picture << "  " << step.title << std::endl;
      const bool right = take(step, visit);
      visit.child().writePicture(picture);
      if (!right) return 1;
    }
  }
  return 0;
}
