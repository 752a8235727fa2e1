#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <iostream>

#include "child/tour/Chapter.h"
#include "mvc/Facade.h"

// Goes through the app as a child would, with pointer and keys only, and without a display:
//
//   tour DIR [CHAPTER ...]
//
// Writes a numbered picture of every screen to DIR and a line for each step, and ends with 0 only if every
// step came out right. SCREEN=1920x1152 in the environment gives the stage another size; TRACE=1 tells who
// hears each notification.

namespace {

stage::StartOptions optionsFor(const tour::Chapter& chapter, bool onTablet) {
  stage::StartOptions options = stage::StartOptions::driven();
  if (chapter.inWindow) options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  if (const char* size = std::getenv("SCREEN"))
    std::sscanf(size, "%dx%d", &options.screenWidth, &options.screenHeight);
  if (onTablet) {
    options.screenWidth = 1024;
    options.screenHeight = 768;
    options.behaveAsTablet = true;
    options.device.operatingSystem = "Linux";
    options.device.manufacturer = "Android Linux";
  }
  return options;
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

bool walk(const tour::Chapter& chapter, const std::string& folder, bool onTablet) {
  visit::Visit visit(optionsFor(chapter, onTablet), {"--whole-menu"});
  int number = 0;
  for (const tour::Step& step : chapter.steps) {
    char end[16];
    std::snprintf(end, sizeof end, "-%02d.png", ++number);
    const std::string picture = folder + "/" + chapter.name + (onTablet ? "-tablet" : "") + end;
    std::cout << picture << "  " << step.title << std::endl;
    const bool right = take(step, visit);
    visit.child().writePicture(picture);
    if (!right) return false;
  }
  return true;
}

}  // namespace

int main(int count, char** words) {
  if (count < 2) return std::cerr << "tour DIR [CHAPTER ...]" << std::endl, 2;
  if (std::getenv("TRACE")) mvc::Facade::traceNotifications();
  const std::string folder = words[1];
  std::filesystem::create_directories(folder);
  const std::vector<std::string> wanted(words + 2, words + count);
  std::size_t walked = 0;
  for (const tour::Chapter& chapter : tour::Chapter::all()) {
    if (!wanted.empty() && std::find(wanted.begin(), wanted.end(), chapter.name) == wanted.end()) continue;
    if (!walk(chapter, folder, false)) return 1;
    if (chapter.alsoOnTablet && !walk(chapter, folder, true)) return 1;
    ++walked;
  }
  if (walked > 0 && walked >= wanted.size()) return 0;
  std::cerr << "There is no such chapter." << std::endl;
  return 2;
}
