#pragma once

#include <bitset>
#include <cmath>
#include <functional>
#include <optional>
#include <vector>

#include "penpen/flight/PenpenFlight.h"
#include "penpen/levels/LevelConsts.h"

namespace flights {

// A level as the penguin meets it. His way takes the same time however he flies, so each frame has its place,
// and the heights at which he would touch something there.
class Course {
 public:
  // Heights are counted in quarters of a pixel: outside slow motion there is nothing between them.
  static int heightOf(double y) { return int(std::lround(y * 4)); }
  static constexpr int QUARTERS = int(penpen::PenpenGameRules::BOTTOM_BOUNDARY) * 4 + 1;
  using Heights = std::bitset<QUARTERS>;

  struct Prize {
    size_t record;
    int firstFrame;
    // Where he takes it, frame by frame.
    std::vector<Heights> touching;

    int middleFrame() const { return firstFrame + int(touching.size()) / 2; }
    bool touches(int frame, int height) const {
      const int turn = frame - firstFrame;
      return turn >= 0 && turn < int(touching.size()) && touching[turn][height];
    }
  };

  // He stays `clearance` away from obstacles, and off what starts slow motion, but for the record `slowmo`:
  // that one he must take.
  Course(penpen::Level level, double clearance, std::optional<size_t> slowmo = {});

  // In the last frame he touches the portal.
  int frames() const { return int(open_.size()) - 1; }
  bool isOpen(int frame, int height) const {
    return height >= 0 && height < QUARTERS && open_[frame][height];
  }
  bool isSlowmo(int frame) const { return slow_[frame]; }
  // Fish and lives, and apart from them the fuel.
  const std::vector<Prize>& prizes() const { return prizes_; }
  const std::vector<Prize>& fuel() const { return fuel_; }

  void mustTake(const Prize& prize) {
    open_[prize.middleFrame()] &= prize.touching[prize.touching.size() / 2];
  }
  // A height that is open from start to portal.
  std::optional<double> straightLane() const;
  // From one x to another, closes all that is farther from the line than the distance.
  void keepNear(const std::function<double(double)>& line, double distance, double from, double to);

 private:
  void meet(size_t record, const common::PobObject& pob, double y);
  void addPrize(std::vector<Prize>& prizes, size_t record, const Heights& touching);

  double clearance_;
  std::optional<size_t> slowmo_;
  // The frame in which slow motion ends.
  int slowmoEnd_ = 0;
  std::vector<double> x_;
  std::vector<bool> slow_;
  std::vector<Heights> open_;
  std::vector<Prize> prizes_, fuel_;
};

}  // namespace flights
