// check_art ART-FOLDER DATA-FOLDER DRAWN-STAGES: says what is missing or wrong in the art; exit code 1 if
// anything is.
#include <cstdio>

#include "stage/events/Object.h"
#include "workshop/Facts.h"
#include "workshop/PictureCheck.h"
#include "workshop/SoundCheck.h"

namespace fs = std::filesystem;

// Fontconfig keeps its tables to the end of the program.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig"; }

namespace {

class ArtCheck {
 public:
  ArtCheck(fs::path art, fs::path data, int drawnStages)
      : art_(std::move(art)),
        data_(std::move(data)),
        drawnStages_(drawnStages),
        pictures_(art_ / "palette.txt") {}

  int run() {
    for (const auto& fact : workshop::readFacts(art_ / "facts.tsv")) {
      if (fact.isFamily()) continue;
      if (fact.isPicture()) checkPicture(fact);
      if (fact.isSound()) checkSound(fact);
      stage::Graveyard::empty();
    }
    findStrangers();
    std::printf("%d pictures and sounds made, %d not yet made, %d faults\n", made_, waiting_, faults_);
    return faults_ ? 1 : 0;
  }

 private:
  void checkPicture(const workshop::Fact& fact) {
    const fs::path picture = art_ / (fact.file().string() + ".svg");
    if (isMade(fact, picture)) tell(picture, pictures_.faultsOf(fact, picture));
  }

  void checkSound(const workshop::Fact& fact) {
    const fs::path recipe = art_ / "sounds" / (fact.file().string() + ".txt");
    const fs::path sound = data_ / "library" / (fact.file().string() + ".wav");
    if (isMade(fact, recipe)) tell(recipe, workshop::faultsOfSound(fact, recipe, sound));
  }

  bool isMade(const workshop::Fact& fact, const fs::path& file) {
    asked_.insert(file);
    const bool made = fs::exists(file);
    ++(made ? made_ : waiting_);
    if (!made && fact.stage <= drawnStages_) tell(file, {"missing: " + fact.shows});
    return made;
  }

  // Files that no class asks for: mostly a name spelt wrong.
  void findStrangers() {
    for (const auto& entry : fs::recursive_directory_iterator(art_)) {
      const auto& file = entry.path();
      const auto folder = file.lexically_relative(art_).begin()->string();
      const bool isArt = file.extension() == ".svg" || (folder == "sounds" && file.extension() == ".txt");
      if (isArt && folder != "models" && !asked_.contains(file))
        tell(file, {"no class of this name in facts.tsv"});
    }
  }

  void tell(const fs::path& file, const std::vector<std::string>& faults) {
    for (const auto& fault : faults) std::printf("%s: %s\n", file.c_str(), fault.c_str());
    faults_ += int(faults.size());
  }

  fs::path art_;
  fs::path data_;
  int drawnStages_;
  workshop::PictureCheck pictures_;
  std::set<fs::path> asked_;
  int made_ = 0;
  int waiting_ = 0;
  int faults_ = 0;
};

}  // namespace

int main(int count, char** arguments) {
  if (count != 4) return std::puts("check_art ART-FOLDER DATA-FOLDER DRAWN-STAGES"), 2;
  return ArtCheck(arguments[1], arguments[2], std::atoi(arguments[3])).run();
}
