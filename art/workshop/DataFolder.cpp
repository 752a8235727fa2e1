#include "workshop/DataFolder.h"

#include <fstream>
#include <sstream>
#include <stdexcept>

#include "stage/files/WholeFile.h"
#include "workshop/Placeholder.h"
#include "workshop/Samples.h"

namespace fs = std::filesystem;

namespace workshop {
namespace {

std::string textOf(const fs::path& file) {
  std::ostringstream text;
  text << std::ifstream(file, std::ios::binary).rdbuf();
  return text.str();
}

}  // namespace

DataFolder::DataFolder(fs::path art, fs::path data) : art_(std::move(art)), data_(std::move(data)) {}

void DataFolder::make() {
  for (const char* folder : {"library", "served", "fonts"}) fs::remove_all(data_ / folder);
  addDrawings();
  for (const auto& fact : readFacts(art_ / "facts.tsv")) {
    if (fact.isFamily()) continue;
    if (fact.isSound())
      addSound(fact);
    else
      addPlaceholder(fact);
  }
  addFonts();
}

// Where a drawing goes: a movie keeps the ending of its address.
fs::path DataFolder::placeOf(const fs::path& drawing) const {
  if (*drawing.begin() == "served") return (data_ / drawing).replace_extension(".swf");
  return data_ / "library" / drawing;
}

void DataFolder::addDrawings() {
  for (const auto& entry : fs::recursive_directory_iterator(art_)) {
    const fs::path drawing = entry.path().lexically_relative(art_);
    if (drawing.extension() != ".svg" || *drawing.begin() == "models" || *drawing.begin() == "kit") continue;
    fs::create_directories(placeOf(drawing).parent_path());
    fs::copy_file(entry.path(), placeOf(drawing));
  }
}

void DataFolder::addPlaceholder(const Fact& fact) {
  const fs::path target = placeOf(fact.file().string() + ".svg");
  if (!fs::exists(target)) stage::wholefile::write(target, placeholderPicture(fact));
}

void DataFolder::addSound(const Fact& fact) {
  const fs::path recipe = art_ / "sounds" / (fact.file().string() + ".txt");
  const fs::path target = data_ / "library" / (fact.file().string() + ".wav");
  fs::create_directories(target.parent_path());
  try {
    Samples::play(SoundRecipe(fs::exists(recipe) ? textOf(recipe) : placeholderRecipe(fact)))
        .writeWav(target);
  } catch (const std::exception& fault) {
    throw std::runtime_error(recipe.string() + ": " + fault.what());
  }
}

void DataFolder::addFonts() {
  const fs::path fonts = data_ / "fonts";
  fs::create_directories(fonts / "licences");
  std::ifstream table(art_ / "fonts.tsv");
  std::ostringstream list;
  std::string name, weight, posture, package, file;
  while (table >> name >> weight >> posture >> package >> file) {
    const fs::path source = fs::path("/") / file;
    list << name << '\t' << weight << '\t' << posture << '\t' << source.filename().string() << '\n';
    if (name == "name") continue;
    const auto again = fs::copy_options::overwrite_existing;
    fs::copy_file(source, fonts / source.filename(), again);
    fs::copy_file(fs::path("/usr/share/doc") / package / "copyright", fonts / "licences" / (package + ".txt"),
                  again);
  }
  stage::wholefile::write(fonts / "fonts.tsv", list.str());
}

}  // namespace workshop
