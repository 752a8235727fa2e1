#pragma once

#include <filesystem>
#include <string>
#include <vector>

namespace workshop {

// What the app expects of one library class: a row of facts.tsv.
struct Fact {
  struct Label {
    std::string name;
    int frame;  // 0: any
  };

  std::string name;
  std::string folder;
  std::string package;
  std::string kind;
  int frames = 0;  // 0: as many as the picture wants
  bool moreFrames = false;
  std::vector<Label> labels;
  double width = 0;
  double height = 0;
  double seconds = 0;
  bool sizeIsFree = false;  // by a fifth
  std::string origin;       // from the top left corner: "" there, "middle", "any", or two numbers
  std::string shows;
  std::string place;

  bool isSound() const { return kind == "sound"; }
  // A picture that the app fetches from the school server under its name.
  bool isMovie() const { return kind == "movie-file"; }
  // Names such as "<cover key>" stand for many, which a catalogue lists.
  bool isFamily() const { return name.find('<') != std::string::npos; }
  bool moves() const { return shows.find("loop") != std::string::npos; }
  // Folder, package and class, without an ending; for a movie "served" and its address.
  std::filesystem::path file() const;
  // Whether the file, named in the same way, is this one or one of this family.
  bool covers(const std::filesystem::path& file) const;
  // The point of the picture that is its origin, for a picture of that size.
  std::pair<double, double> originIn(double pictureWidth, double pictureHeight) const;
};

std::vector<Fact> readFacts(const std::filesystem::path& table);

}  // namespace workshop
