#pragma once

#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace workshop {

// A line of a book that puts parts of the kit into a picture:
//
//   octopus.reach 234 330 1.4 flip colour=coral
//   9 tulip 20..450 390..440 .5..1 colour=coral,gold
class Placement {
 public:
  struct Range {
    double from = 0;
    double to = 0;
    double at(double share) const { return from + (to - from) * share; }
  };
  // One of the things that the line stands for.
  struct Thing {
    std::string pose;
    double x = 0;
    double y = 0;
    double size = 1;
    bool flipped = false;
    std::map<std::string, std::string> settings;
  };

  explicit Placement(std::string_view line);

  const std::string& part() const { return part_; }
  const std::vector<std::string>& words() const { return words_; }
  bool says(std::string_view word) const;
  // From back to front.
  std::vector<Thing> things() const;
  double number(const std::string& setting, double otherwise) const;
  const std::map<std::string, std::string>& settings() const { return settings_; }

 private:
  void readNumbers(std::vector<Range>& numbers);

  std::string line_;
  int count_ = 1;
  std::string part_;
  std::vector<std::string> poses_;
  Range x_;
  Range y_;
  Range size_{1, 1};
  std::vector<std::string> words_;
  std::map<std::string, std::string> settings_;
};

}  // namespace workshop
