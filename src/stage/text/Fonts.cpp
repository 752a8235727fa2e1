#include "stage/text/Fonts.h"

#include <fstream>
#include <iostream>

#include "stage/text/FontFile.h"

namespace stage {

Fonts::Fonts(const std::string& folder) {
  std::ifstream list(folder + "/fonts.tsv");
  std::string name, weight, posture, file;
  std::getline(list, name);
  while (list >> name >> weight >> posture >> file)
    listed_.push_back({name, weight == "bold", posture == "italic", folder + "/" + file});
  if (!listed_.empty()) fallback_ = listed_.front().name;
}

void Fonts::add(Use use, std::string_view name) {
  for (const Listed& face : listed_)
    if (face.name == name) add(use, name, face.path, face.bold, face.italic);
}

void Fonts::add(Use use, std::string_view name, const std::string& path, bool bold, bool italic) {
  for (const Entry& entry : entries_)
    if (entry.use == use && entry.name == name && entry.bold == bold && entry.italic == italic) return;
  entries_.push_back({use, std::string(name), bold, italic, FontFile::open(path)});
  if (fallback_.empty()) fallback_ = name;
}

std::vector<std::string> Fonts::names(Use use) const {
  std::set<std::string> names;
  for (const Entry& entry : entries_)
    if (entry.use == use) names.insert(entry.name);
  return {names.begin(), names.end()};
}

FontFace Fonts::find(Use use, std::string_view name, bool bold, bool italic) const {
  const Entry* best = nullptr;
  const auto likeness = [&](const Entry& entry) {
    return 2 * (entry.italic == italic) + (entry.bold == bold);
  };
  for (const Entry& entry : entries_)
    if (entry.use == use && entry.name == name && (!best || likeness(entry) > likeness(*best))) best = &entry;
  if (best) return {best->file, italic && !best->italic};
  if (use == Use::CLASSIC) return {};

  if (std::find(reported_.begin(), reported_.end(), name) == reported_.end()) {
    reported_.emplace_back(name);
    std::cerr << "no face is registered as " << name << std::endl;
  }
  const FontFile* standIn = standInFor(name);
  return {standIn ? standIn : fallback().file, italic};
}

const FontFile* Fonts::standInFor(std::string_view name) const {
  for (const Listed& face : listed_)
    if (face.name == name) return FontFile::open(face.path);
  return nullptr;
}

FontFace Fonts::fallback() const {
  for (const Entry& entry : entries_)
    if (entry.use == Use::RICH && entry.name == fallback_) return {entry.file, false};
  return {standInFor(fallback_), false};
}

}  // namespace stage
