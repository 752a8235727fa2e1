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
  int stage = 0;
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

  bool isPicture() const;
  bool isSound() const { return kind == "sound"; }
  // Names such as "<cover key>" stand for many classes, which a catalogue lists.
  bool isFamily() const { return name.find('<') != std::string::npos; }
  bool moves() const { return shows.find("loop") != std::string::npos; }
  // Folder, package and class, without an ending.
  std::filesystem::path file() const;
  // The point of the picture that is its origin, for a picture of that size.
  std::pair<double, double> originIn(double pictureWidth, double pictureHeight) const;
};

std::vector<Fact> readFacts(const std::filesystem::path& table);

}  // namespace workshop
