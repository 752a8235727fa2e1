#pragma once

#include <array>
#include <string_view>

namespace mash {

// The latest steps, in memory that outlives a crash of the process that writes them.
class Diary {
 public:
  Diary();

  void write(std::string_view step);
  void print() const;

 private:
  static constexpr int LINES = 40;
  using Line = std::array<char, 96>;

  struct Pages {
    int written = 0;
    std::array<Line, LINES> lines;
  };
  Pages* pages_;
};

}  // namespace mash
