#pragma once

#include <map>
#include <string>
#include <vector>

#include "common/tools/objects/PobObject.h"
#include "stage/drawing/Geometry.h"

namespace levels {

// A line of flight: smooth steps from point to point.
using Way = std::vector<stage::Point>;
double heightOn(const Way& way, double x);

// A level as it is thought up: ways that can be flown, and what stands on and beside them. One thing a line:
//
//   way river 508,420 900,300 1400,560           a line of flight through these points
//   SilvFish 12 on river 508 1400                twelve on it, evenly from one x to another
//   WaterObst01 8 on river 600 1400 -150 150     in turn that much above and below it
//   WaterObst01 4 from 1500,100 to 1500,400      on a straight line
//   Fuel at 900,300 1200,400
//   CaveObst01 at 2423,171 scale 1.99
//   SilvFish as 1600,200 50                      a picture in the rows of text below, up to an empty line:
//   .##.##.                                      one for each #, that far apart
class Sketch {
 public:
  // Throws std::runtime_error with the line that it cannot read.
  explicit Sketch(const std::string& text);

  // By ascending x.
  const std::vector<common::PobObject>& records() const { return records_; }
  const std::map<std::string, Way>& ways() const { return ways_; }

 private:
  void readLine(std::istream& line, std::istream& rest);
  void add(std::string_view itemType, stage::Point place, double scale = 1);

  std::vector<common::PobObject> records_;
  std::map<std::string, Way> ways_;
};

}  // namespace levels
