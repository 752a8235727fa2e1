#include "levels/penpen/Sketch.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <sstream>
#include <stdexcept>

#include "penpen/pobs/PobKind.h"

namespace levels {
namespace {

using stage::Point;

std::istream& operator>>(std::istream& in, Point& point) {
  char comma = 0;
  return in >> point.x >> comma >> point.y;
}

// All that can be read before the end or something else.
template <typename T>
std::vector<T> readAll(std::istream& in) {
  std::vector<T> all;
  for (T one; in >> one;) all.push_back(one);
  in.clear();
  return all;
}

double part(int index, int count) { return count > 1 ? double(index) / (count - 1) : 0; }

}  // namespace

double heightOn(const Way& way, double x) {
  for (size_t point = 1; point < way.size(); ++point) {
    const Point from = way[point - 1], to = way[point];
    if (x > to.x) continue;
    const double along = std::max(0.0, (x - from.x) / (to.x - from.x));
    return from.y + (to.y - from.y) * (1 - std::cos(along * std::numbers::pi)) / 2;
  }
  return way.back().y;
}

Sketch::Sketch(const std::string& text) {
  std::istringstream lines(text);
  for (std::string line; std::getline(lines, line);) {
    if (line.empty() || line[0] == '#') continue;
    std::istringstream words(line);
    readLine(words, lines);
    if (words.fail() || !(words >> std::ws).eof()) throw std::runtime_error("Can't read: " + line);
  }
  std::ranges::stable_sort(records_, {}, &common::PobObject::origX);
}

void Sketch::readLine(std::istream& line, std::istream& rest) {
  std::string type, how, name;
  line >> type;
  if (type == "way") {
    line >> name;
    ways_[name] = readAll<Point>(line);
    return;
  }
  const penpen::PobKind* kind = penpen::PobKind::find(type);
  if (!kind) throw std::runtime_error("No such thing: " + type);
  int count = 1;
  if (!(line >> count)) line.clear();
  line >> how;
  if (how == "at") {
    const std::vector<Point> places = readAll<Point>(line);
    double scale = 1;
    if (line >> name) line >> scale;
    line.clear();
    for (const Point& place : places) add(kind->itemType, place, scale);
  } else if (how == "on") {
    double from = 0, to = 0;
    line >> name >> from >> to;
    std::vector<double> offsets = readAll<double>(line);
    if (offsets.empty()) offsets.push_back(0);
    for (int index = 0; index < count; ++index) {
      const double x = std::lerp(from, to, part(index, count));
      add(kind->itemType, {x, heightOn(ways_.at(name), x) + offsets[index % offsets.size()]});
    }
  } else if (how == "from") {
    Point from, to;
    line >> from >> name >> to;
    for (int index = 0; index < count; ++index)
      add(kind->itemType,
          {std::lerp(from.x, to.x, part(index, count)), std::lerp(from.y, to.y, part(index, count))});
  } else {
    Point corner;
    double distance = 0;
    line >> corner >> distance;
    double y = corner.y;
    for (std::string row; std::getline(rest, row) && !row.empty(); y += distance)
      for (size_t column = 0; column < row.size(); ++column)
        if (row[column] == '#') add(kind->itemType, {corner.x + double(column) * distance, y});
  }
}

void Sketch::add(std::string_view itemType, Point place, double scale) {
  records_.push_back({itemType, std::round(place.x), std::round(place.y), scale});
}

}  // namespace levels
