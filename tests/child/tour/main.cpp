#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <iostream>

#include "child/driver/Difference.h"
#include "child/tour/Chapter.h"
#include "mvc/Facade.h"

// Goes through the app as a child would, with pointer and keys only, and without a display:
//
//   tour DIR [CHAPTER ...]
//
// Writes a numbered picture of every screen to DIR and a line for each step, and ends with 0 only if every
// step came out right. In the environment
//
//   SCREEN=1920x1152  gives the stage another size
//   WINDOW=1          walks all chapters as some always are, in a hidden window: every frame is drawn, and
//                     what the window shows is held against each picture
//   TRACE=1           tells who hears each notification

namespace {

// In shades of 255. What the window keeps of earlier frames was rounded to whole shades in another order, so
// some pixels are off by up to 3, which nobody sees; where something is missing, most are off by dozens.
constexpr int ROUNDING = 6;

stage::StartOptions optionsFor(const tour::Chapter& chapter, bool onTablet) {
  stage::StartOptions options = stage::StartOptions::driven();
  if (chapter.inWindow || std::getenv("WINDOW"))
    options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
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

// Writes what it shows beside the picture if that is something else.
bool windowShowsTheStage(visit::Visit& visit, const std::string& picture) {
  const auto shown = visit.runtime().shown();
  const driver::Difference wrong(*shown, *visit.runtime().picture(), ROUNDING);
  if (wrong.pixels == 0) return true;
  shown->writePng(picture + ".window.png");
  const auto& [x, y, width, height] = wrong.place;
  std::cout << "   WRONG: the window shows " << wrong.pixels << " other pixels within " << width << "x"
            << height << " at " << x << ", " << y << std::endl;
  return false;
}

bool walk(const tour::Chapter& chapter, const std::string& folder, bool onTablet) {
  const stage::StartOptions options = optionsFor(chapter, onTablet);
  const bool inWindow = options.display == stage::StartOptions::Display::HIDDEN_WINDOW;
  visit::Visit visit(options);
  bool allShown = true;
  int number = 0;
  for (const tour::Step& step : chapter.steps) {
    char end[16];
    std::snprintf(end, sizeof end, "-%02d.png", ++number);
    const std::string picture = folder + "/" + chapter.name + (onTablet ? "-tablet" : "") + end;
    std::cout << picture << "  " << step.title << std::endl;
    const bool right = take(step, visit);
    if (inWindow) allShown &= windowShowsTheStage(visit, picture);
    visit.child().writePicture(picture);
    if (!right) return false;
  }
  return allShown;
}

// Makes it if it isn't there.
bool canBeWritten(const std::string& folder) {
  std::error_code error;
  std::filesystem::create_directories(folder, error);
  return !error && access(folder.c_str(), W_OK | X_OK) == 0;
}

}  // namespace

int main(int count, char** words) {
  if (count < 2) return std::cerr << "tour DIR [CHAPTER ...]" << std::endl, 2;
  if (std::getenv("TRACE")) mvc::Facade::traceNotifications();
  const std::string folder = words[1];
  if (!canBeWritten(folder)) {
    std::cerr << "No pictures can be written to " << folder
              << ". Name a folder of your own: ./play --tour ~/pictures" << std::endl;
    return 2;
  }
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
