#include "workshop/Limb.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <sstream>
#include <stdexcept>

namespace workshop {
namespace {

using Curve = std::array<Spot, 4>;

constexpr int PIECES_OF_CURVE = 6, STEPS_OF_CURVE = 24;

Spot between(Spot from, Spot to, double share) {
  return {from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share};
}

// The curve up to `share` of it; `curve` keeps the rest.
Curve cutOff(Curve& curve, double share) {
  const Spot a = between(curve[0], curve[1], share), b = between(curve[1], curve[2], share),
             c = between(curve[2], curve[3], share);
  const Spot ab = between(a, b, share), bc = between(b, c, share), middle = between(ab, bc, share);
  const Curve first = {curve[0], a, ab, middle};
  curve = {middle, bc, c, curve[3]};
  return first;
}

// Goes through a path of M, L, C, Q and Z as cubic curves.
class PathReader {
 public:
  explicit PathReader(std::string_view path) : text_(path) {}

  // 'M' with a start, 'C' with a curve or 'Z'; 0 at the end.
  char next(Curve& curve) {
    skipSpace();
    if (at_ == text_.size()) return 0;
    if (std::isalpha(static_cast<unsigned char>(text_[at_]))) command_ = text_[at_++];
    const Spot from = here_;
    switch (command_) {
      case 'Z': return 'Z';
      case 'M':
        here_ = spot();
        curve = {here_, here_, here_, here_};
        command_ = 'L';
        return 'M';
      case 'L':
        here_ = spot();
        curve = {from, between(from, here_, 1 / 3.0), between(from, here_, 2 / 3.0), here_};
        return 'C';
      case 'Q': {
        const Spot bow = spot();
        here_ = spot();
        curve = {from, between(from, bow, 2 / 3.0), between(here_, bow, 2 / 3.0), here_};
        return 'C';
      }
      case 'C': {
        const Spot first = spot(), second = spot();
        here_ = spot();
        curve = {from, first, second, here_};
        return 'C';
      }
      default: throw std::runtime_error("only M, L, C, Q and Z can be bent: " + std::string(text_));
    }
  }

 private:
  void skipSpace() {
    while (at_ < text_.size() && (std::isspace(static_cast<unsigned char>(text_[at_])) || text_[at_] == ','))
      ++at_;
  }

  double number() {
    skipSpace();
    const std::string rest(text_.substr(at_, 24));
    char* end = nullptr;
    const double value = std::strtod(rest.c_str(), &end);
    if (end == rest.c_str()) throw std::runtime_error("a number is missing: " + std::string(text_));
    at_ += size_t(end - rest.c_str());
    return value;
  }

  Spot spot() {
    const double x = number();
    return {x, number()};
  }

  std::string_view text_;
  size_t at_ = 0;
  char command_ = 0;
  Spot here_;
};

void write(std::ostream& path, Spot spot) {
  path << std::round(spot.x * 10) / 10 << ' ' << std::round(spot.y * 10) / 10;
}

}  // namespace

Limb::Limb(std::string_view line) {
  PathReader reader(line);
  Curve curve;
  while (const char command = reader.next(curve)) {
    if (command == 'M') steps_ = {curve[0]};
    for (int step = 0; command == 'C' && step < STEPS_OF_CURVE; ++step)
      steps_.push_back(cutOff(curve, 1.0 / (STEPS_OF_CURVE - step))[3]);
  }
  if (steps_.size() < 2) throw std::runtime_error("no line of a limb: " + std::string(line));
  const Spot first = steps_.front(), last = steps_.back();
  flipped_ = last.y - first.y < last.x - first.x;
}

// Smooth from step to step, so that edges far from the line are smooth too.
Spot Limb::directionAt(size_t step) const {
  const Spot before = steps_[step ? step - 1 : 0], after = steps_[std::min(step + 1, steps_.size() - 1)];
  const double way = std::hypot(after.x - before.x, after.y - before.y);
  return {(after.x - before.x) / way, (after.y - before.y) / way};
}

Spot Limb::bend(Spot drawn) const {
  double length = 0;
  for (size_t i = 1; i < steps_.size(); ++i)
    length += std::hypot(steps_[i].x - steps_[i - 1].x, steps_[i].y - steps_[i - 1].y);
  double way = drawn.y / LENGTH * length;
  for (size_t i = 1;; ++i) {
    const Spot from = steps_[i - 1], to = steps_[i];
    const double step = std::hypot(to.x - from.x, to.y - from.y);
    if (way > step && i + 1 < steps_.size()) {
      way -= step;
      continue;
    }
    const double share = std::clamp(way / step, 0.0, 1.0);
    const Spot ahead = between(directionAt(i - 1), directionAt(i), share);
    const Spot on = between(from, to, share);
    const double beyond = way - share * step;
    const double aside = flipped_ ? -drawn.x : drawn.x;
    return {on.x + ahead.x * beyond + ahead.y * aside, on.y + ahead.y * beyond - ahead.x * aside};
  }
}

std::string Limb::bend(std::string_view path) const {
  PathReader reader(path);
  std::ostringstream bent;
  Curve curve;
  while (const char command = reader.next(curve)) {
    if (command != 'C') bent << command;
    if (command == 'M') write(bent, bend(curve[0]));
    for (int piece = 0; command == 'C' && piece < PIECES_OF_CURVE; ++piece) {
      const Curve part = cutOff(curve, 1.0 / (PIECES_OF_CURVE - piece));
      bent << 'C';
      write(bent, bend(part[1]));
      write(bent << ' ', bend(part[2]));
      write(bent << ' ', bend(part[3]));
    }
  }
  return bent.str();
}

}  // namespace workshop
