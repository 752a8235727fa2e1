// check_art ART-FOLDER DRAWN-STAGES: says what is missing or wrong in the art; exit code 1 if anything is.
#include <cstdio>

#include "workshop/Facts.h"
#include "workshop/PictureCheck.h"

namespace fs = std::filesystem;

// Fontconfig keeps its tables to the end of the program.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig"; }

namespace {

int tell(const fs::path& file, const std::string& fault) {
  std::printf("%s: %s\n", file.c_str(), fault.c_str());
  return 1;
}

}  // namespace

int main(int count, char** arguments) {
  if (count != 3) return std::puts("check_art ART-FOLDER DRAWN-STAGES"), 2;
  const fs::path art = arguments[1];
  const int drawnStages = std::atoi(arguments[2]);
  const workshop::PictureCheck check(art / "palette.txt");
  std::set<fs::path> asked;
  int faults = 0, drawn = 0, waiting = 0;
  for (const auto& fact : workshop::readFacts(art / "facts.tsv")) {
    if (!fact.isPicture() || fact.isFamily()) continue;
    const fs::path picture = art / (fact.file().string() + ".svg");
    asked.insert(picture);
    if (fs::exists(picture)) {
      ++drawn;
      for (const auto& fault : check.faultsOf(fact, picture)) faults += tell(picture, fault);
    } else if (fact.stage <= drawnStages) {
      faults += tell(picture, "missing: " + fact.shows);
    } else {
      ++waiting;
    }
  }
  for (const auto& entry : fs::recursive_directory_iterator(art)) {
    const bool isModel = entry.path().parent_path().filename() == "models";
    if (entry.path().extension() == ".svg" && !isModel && !asked.contains(entry.path()))
      faults += tell(entry.path(), "no class of this name in facts.tsv");
  }
  std::printf("%d pictures drawn, %d not yet drawn, %d faults\n", drawn, waiting, faults);
  return faults ? 1 : 0;
}
