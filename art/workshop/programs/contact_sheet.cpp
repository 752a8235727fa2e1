// contact_sheet [--out FOLDER] [--size PIXELS] [--zoom FACTOR] [FOLDER | FILE | WORD IN A NAME]...
#include <cstdio>
#include <cstdlib>
#include <filesystem>

#include "stage/library/ClipDocument.h"
#include "workshop/ContactSheet.h"

namespace fs = std::filesystem;

namespace {

struct Wishes {
  fs::path out = "build/contact-sheet";
  double size = 240;
  double zoom = 1;
  std::vector<fs::path> places;
  std::vector<std::string> words;
};

Wishes readWishes(int count, char** arguments) {
  Wishes wishes;
  for (int i = 1; i < count; ++i) {
    const std::string argument = arguments[i];
    const char* value = i + 1 < count ? arguments[i + 1] : "";
    if (argument == "--out")
      wishes.out = value, ++i;
    else if (argument == "--size")
      wishes.size = std::max(8.0, std::atof(value)), ++i;
    else if (argument == "--zoom")
      wishes.zoom = std::max(0.1, std::atof(value)), ++i;
    else if (fs::exists(argument))
      wishes.places.push_back(argument);
    else
      wishes.words.push_back(argument);
  }
  if (wishes.places.empty()) wishes.places.push_back("art");
  return wishes;
}

std::vector<fs::path> findClips(const Wishes& wishes) {
  std::vector<fs::path> clips;
  const auto consider = [&](const fs::path& path) {
    const auto wanted = [&](const std::string& word) {
      return path.stem().string().find(word) != std::string::npos;
    };
    // Movies for the school server have the ending of their address.
    if (path.extension() != ".svg" && path.extension() != ".swf") return;
    if (wishes.words.empty() || std::any_of(wishes.words.begin(), wishes.words.end(), wanted))
      clips.push_back(path);
  };
  for (const auto& place : wishes.places) {
    if (fs::is_directory(place))
      for (const auto& entry : fs::recursive_directory_iterator(place)) consider(entry.path());
    else
      consider(place);
  }
  std::sort(clips.begin(), clips.end());
  return clips;
}

}  // namespace

int main(int count, char** arguments) {
  const Wishes wishes = readWishes(count, arguments);
  fs::create_directories(wishes.out);
  workshop::ContactSheet sheet(wishes.out, wishes.size, wishes.zoom);
  int faults = 0;
  for (const auto& path : findClips(wishes)) {
    try {
      sheet.add(path.string(), *stage::ClipDocument::fromFile(path));
    } catch (const std::exception& fault) {
      sheet.addFault(path.string(), fault.what());
      std::printf("%s: %s\n", path.c_str(), fault.what());
      ++faults;
    }
    stage::Graveyard::empty();
  }
  std::printf("%d pages in %s\n", sheet.finish(), wishes.out.c_str());
  return faults ? 1 : 0;
}
