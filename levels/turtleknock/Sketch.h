#pragma once

#include <map>
#include <string>
#include <vector>

namespace knocks {

// A level as a picture of letters, each in the middle of a piece; a column is 10 pixels wide and a row 20
// high, and the last row is the sea. What hangs in the air hangs where it is drawn; all else sinks onto what
// is below it. Lines before the first empty one say:
//
//   shots 4
//   stars 4500 5500                    for two and for three
//   right 657                          where the piece furthest to the right stands
//   a = METAL_MED 30 0.6               a letter for this level: the piece, its rotation and scale
//   at METAL_LARGE -80 300 90          a piece at that very place, with rotation and scale if need be
//
// The letters that all levels know are in Sketch.cpp.
class Sketch {
 public:
  // Throws std::runtime_error with what it can't read.
  explicit Sketch(const std::string& text);

  // As the game takes it.
  std::string levelText() const;

 private:
  struct Piece {
    std::string constant;
    double rotation = 0;
    double scale = 1;
    double x = 0;
    double y = 0;
    double drawnY = 0;
    // It stays where it was put.
    bool isExact = false;
  };

  void readLine(const std::string& line);
  void readPicture(const std::vector<std::string>& rows);
  void shiftTo(double right);
  void sink();

  std::map<char, Piece> letters_;
  std::vector<Piece> pieces_;
  int shots_ = 0;
  int twoStar_ = 0;
  int threeStar_ = 0;
  double right_ = 0;
};

}  // namespace knocks
