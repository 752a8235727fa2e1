/*
 * Turns a level into a table of frames: where the penguin is, whether slow motion runs, and which
 * heights are open to him. The constructor walks from the start to the portal, puts records on
 * stage, moves those that bob, and lets meet() close heights or note where prizes are touched.
 * Slow motion changes the step in x, so a frame can only be built after the one before it.
 * straightLane() reads the finished table, and keepNear() can only close more of it.
 */
#include "flights/Course.h"

#include <algorithm>

#include "penpen/pobs/Bob.h"
#include "penpen/pobs/PobKind.h"

namespace flights {
namespace {

using common::PobObject;
using penpen::PobKind;
using penpen::PobShape;
using stage::Point;
using Rules = penpen::PenpenGameRules;

constexpr double PENGUIN_RADIUS = 22;
// What he takes he takes by this much, and no flight hangs on a hair.
constexpr double MARGIN = 2;
// No shape but the portal's reaches farther from its middle.
constexpr double LARGEST_REACH = 140;
// How far from the portal's middle he touches it.
constexpr Point PORTAL_REACH = {40 + PENGUIN_RADIUS, 325};

// Finds the nearest point of the edge and holds it between the two ends. From (0, 0) to (10, 0),
// the point (13, 4) gives 1.3, held to 1, so the distance is hypot(3, 4) = 5. The ends must
// differ, or this divides by zero.
double distanceToEdge(Point point, Point from, Point to) {
  const double x = to.x - from.x, y = to.y - from.y;
  const double along =
      std::clamp(((point.x - from.x) * x + (point.y - from.y) * y) / (x * x + y * y), 0.0, 1.0);
  return std::hypot(point.x - from.x - along * x, point.y - from.y - along * y);
}

// 0 inside.
double distance(const PobShape& shape, Point point) {
  if (shape.corners.empty()) return std::max(0.0, std::hypot(point.x, point.y) - shape.radius);
  double nearest = INFINITY;
  int lefts = 0, rights = 0;
  for (size_t corner = 0; corner < shape.corners.size(); ++corner) {
    const Point from = shape.corners[corner], to = shape.corners[(corner + 1) % shape.corners.size()];
    // Inside a convex shape the point is on the same side of all edges, whichever way round the
    // corners go. In the square from (0, 0) to (10, 10), (5, 5) finds one side four times; (15, 5)
    // finds both and is 5 away.
    const bool left = (to.x - from.x) * (point.y - from.y) < (to.y - from.y) * (point.x - from.x);
    ++(left ? lefts : rights);
    nearest = std::min(nearest, distanceToEdge(point, from, to));
  }
  return lefts && rights ? nearest : 0;
}

double distance(const PobKind& kind, Point point) {
  double nearest = INFINITY;
  for (const PobShape& shape : kind.shapes) nearest = std::min(nearest, distance(shape, point));
  return nearest;
}

// The heights at which the penguin's middle is nearer to the object than this.
Course::Heights heightsWithin(const PobKind& kind, Point middle, double x, double reach) {
  Course::Heights heights;
  if (std::abs(middle.x - x) > LARGEST_REACH + reach) return heights;
  const int first = std::max(0, int((middle.y - LARGEST_REACH - reach) * 4));
  const int last = std::min(Course::QUARTERS - 1, int((middle.y + LARGEST_REACH + reach) * 4));
  for (int height = first; height <= last; ++height)
    if (distance(kind, {x - middle.x, height / 4.0 - middle.y}) < reach) heights.set(height);
  return heights;
}

// Both ends are included, and what lies past the last height is cut off. Top must not be below
// zero, for set() throws on a place outside the bitset.
Course::Heights heightsBetween(double top, double bottom) {
  Course::Heights heights;
  for (int height = int(top * 4); height <= int(bottom * 4) && height < Course::QUARTERS; ++height)
    heights.set(height);
  return heights;
}

}  // namespace

Course::Course(penpen::Level level, double clearance, std::optional<size_t> slowmo)
    : clearance_(clearance), slowmo_(slowmo) {
  const Point portal = {level.back().origX, level.back().origY};
  const Heights air = heightsBetween(Rules::TOP_BOUNDARY, Rules::BOTTOM_BOUNDARY);
  x_ = {Rules::PENPEN_ORIG_X};
  slow_ = {false};
  open_ = {air};
  std::vector<penpen::Bob> onStage;
  while (x_.back() < portal.x - PORTAL_REACH.x) {
    // The frame about to be added is number frames() + 1, so the one that slowmoEnd_ names is back
    // at normal speed.
    const bool slow = frames() + 1 < slowmoEnd_;
    x_.push_back(x_.back() + (slow ? Rules::SLOWMO_X_VELOC : Rules::ORIG_X_VELOC));
    slow_.push_back(slow);
    open_.push_back(air);
    const double stagePrepX = Rules::ORIG_STAGE_PREP_X + x_.back() - Rules::PENPEN_ORIG_X;
    // Records go on stage in list order and keep their index, so onStage[i] belongs to level[i].
    // The last one, the portal, stays off.
    while (onStage.size() + 1 < level.size() && level[onStage.size()].origX < stagePrepX) {
      const double home = level[onStage.size()].origY;
      onStage.push_back({home, home});
    }
    for (size_t record = 0; record < onStage.size(); ++record) {
      onStage[record].yVeloc = slow ? Rules::SLOWMO_WATER_OBST_Y_VELOC : Rules::WATER_OBST_Y_VELOC;
      if (PobKind::find(level[record].itemType)->bobs) onStage[record].move();
      if (std::abs(level[record].origX - x_.back()) < 2 * LARGEST_REACH)
        meet(record, level[record], onStage[record].y);
    }
  }
  open_.back() &= heightsBetween(portal.y - PORTAL_REACH.y, portal.y + PORTAL_REACH.y);
}

// Notes at which heights he touches an object in the last frame so far.
void Course::meet(size_t record, const PobObject& pob, double y) {
  const PobKind& kind = *PobKind::find(pob.itemType);
  const double x = x_.back();
  Heights& open = open_.back();
  const auto within = [&](double reach) {
    return heightsWithin(kind, {pob.origX, y}, x, PENGUIN_RADIUS + reach);
  };
  if (kind.isObstacle) {
    open &= ~within(clearance_);
  } else if (pob.itemType != PobObject::SLOWMO) {
    addPrize(pob.itemType == PobObject::FUEL ? fuel_ : prizes_, record, within(-MARGIN));
  } else if (record != slowmo_) {
    if (!slow_.back()) open &= ~within(MARGIN);
  } else if (!slowmoEnd_) {
    // Until he is less than 32 before it, the heights that touch it are closed, so he can't take
    // it early. In the first frame after that he has to touch it, which makes slow motion start in
    // the same frame for all flights.
    const bool mustTake = pob.origX - x < PENGUIN_RADIUS + 10;
    open &= mustTake ? within(-MARGIN) : ~within(MARGIN);
    if (mustTake) slowmoEnd_ = frames() + Rules::SLOWMO_COUNTS_UNTIL_FINISH_EXITING;
  }
}

void Course::addPrize(std::vector<Prize>& prizes, size_t record, const Heights& touching) {
  if (touching.none()) return;
  auto prize = std::ranges::find(prizes, record, &Prize::record);
  // Only the first frame is stored, and touching[i] stands for firstFrame + i, so the touches must
  // follow each other without a gap.
  if (prize == prizes.end()) prize = prizes.insert(prize, {record, frames(), {}});
  prize->touching.push_back(touching);
}

std::optional<double> Course::straightLane() const {
  Heights free = open_[0];
  for (const Heights& open : open_) free &= open;
  const size_t height = free._Find_first();
  if (height == free.size()) return {};
  return height / 4.0;
}

void Course::keepNear(const std::function<double(double)>& line, double distance, double from, double to) {
  for (int frame = 0; frame <= frames(); ++frame) {
    if (x_[frame] < from || x_[frame] > to) continue;
    const double middle = line(x_[frame]);
    open_[frame] &= heightsBetween(std::max(0.0, middle - distance), middle + distance);
  }
}

}  // namespace flights
