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

Course::Heights heightsBetween(double top, double bottom) {
  Course::Heights heights;
  for (int height = int(top * 4); height <= int(bottom * 4) && height < Course::QUARTERS; ++height)
    heights.set(height);
  return heights;
}

}  // namespace

Course::Course(penpen::Level level, double clearance, std::optional<size_t> slowmo) {
  const Point portal = {level.back().origX, level.back().origY};
  const Point portalReach = {40 + PENGUIN_RADIUS, 325};
  const Heights air = heightsBetween(Rules::TOP_BOUNDARY, Rules::BOTTOM_BOUNDARY);
  std::vector<penpen::Bob> onStage;
  std::vector<Prize> prizes(level.size());
  int slowmoEnd = 0;
  double x = Rules::PENPEN_ORIG_X;
  x_ = {x};
  slow_ = {false};
  open_ = {air};
  while (x < portal.x - portalReach.x) {
    const int frame = int(open_.size());
    const bool slow = frame < slowmoEnd;
    const double step = slow ? Rules::SLOWMO_X_VELOC : Rules::ORIG_X_VELOC;
    x += step;
    const double stagePrepX = Rules::ORIG_STAGE_PREP_X + x - Rules::PENPEN_ORIG_X;
    while (onStage.size() < level.size() && level[onStage.size()].origX < stagePrepX) {
      const double home = level[onStage.size()].origY;
      onStage.push_back({home, home});
    }
    Heights open = air;
    for (size_t record = 0; record < onStage.size(); ++record) {
      const PobObject& pob = level[record];
      const PobKind& kind = *PobKind::find(pob.itemType);
      penpen::Bob& bob = onStage[record];
      bob.yVeloc = slow ? Rules::SLOWMO_WATER_OBST_Y_VELOC : Rules::WATER_OBST_Y_VELOC;
      if (kind.bobs) bob.move();
      if (std::abs(pob.origX - x) > 2 * LARGEST_REACH || pob.itemType == PobObject::END_PORTAL) continue;
      const auto within = [&](double reach) {
        return heightsWithin(kind, {pob.origX, bob.y}, x, PENGUIN_RADIUS + reach);
      };
      if (kind.isObstacle) {
        open &= ~within(clearance);
      } else if (pob.itemType != PobObject::SLOWMO) {
        const Heights touching = within(-MARGIN);
        if (touching.none()) continue;
        if (prizes[record].touching.empty()) prizes[record] = {record, frame, {}};
        prizes[record].touching.push_back(touching);
      } else if (record != slowmo) {
        if (!slow) open &= ~within(MARGIN);
      } else if (!slowmoEnd) {
        const bool isNear = pob.origX - x < PENGUIN_RADIUS + 10;
        open &= isNear ? within(-MARGIN) : ~within(MARGIN);
        if (isNear) slowmoEnd = frame + Rules::SLOWMO_COUNTS_UNTIL_FINISH_EXITING;
      }
    }
    x_.push_back(x);
    slow_.push_back(slow);
    open_.push_back(open);
  }
  open_.back() &= heightsBetween(portal.y - portalReach.y, portal.y + portalReach.y);
  for (Prize& prize : prizes) {
    if (prize.touching.empty()) continue;
    (level[prize.record].itemType == PobObject::FUEL ? fuel_ : prizes_).push_back(std::move(prize));
  }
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
