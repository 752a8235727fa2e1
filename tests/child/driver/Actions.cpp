#include "child/driver/Actions.h"

#include <functional>
#include <map>
#include <sstream>
#include <stdexcept>

#include "stage/input/Keys.h"

namespace driver {

namespace {

using stage::Point;

struct Line {
  User& user;
  std::istringstream words;
  const std::string& folder;

  double number() {
    double value;
    if (!(words >> value)) throw std::runtime_error("a number is missing");
    return value;
  }
  Point point() {
    const double x = number();
    return {x, number()};
  }
  std::string rest() {
    std::string text;
    std::getline(words >> std::ws, text);
    return text;
  }
  // "in 300 ms"
  double time(double usual) {
    std::string word;
    return words >> word ? number() : usual;
  }
};

const std::map<std::string, int, std::less<>> KEYS = {
    {"Backspace", stage::keys::BACKSPACE}, {"Tab", stage::keys::TAB},   {"Return", stage::keys::RETURN},
    {"Space", stage::keys::SPACE},         {"Left", stage::keys::LEFT}, {"Up", stage::keys::UP},
    {"Right", stage::keys::RIGHT},         {"Down", stage::keys::DOWN}, {"Delete", stage::keys::DELETE},
    {"Back", stage::keys::BACK},
};

void click(Line& line) {
  const std::string where = line.rest();
  std::istringstream numbers(where);
  Point point;
  if (numbers >> point.x >> point.y)
    line.user.click(point);
  else
    line.user.click(where);
}

void drag(Line& line) {
  const Point from = line.point();
  std::string to;
  line.words >> to;
  const Point end = line.point();
  line.user.drag(from, end, line.time(300));
}

void move(Line& line) {
  const Point to = line.point();
  line.user.moveTo(to, line.time(0));
}

const std::map<std::string, std::function<void(Line&)>, std::less<>> ACTIONS = {
    {"wait", [](Line& line) { line.user.wait(line.number()); }},
    {"move", move},
    {"press", [](Line& line) { line.user.press(); }},
    {"release", [](Line& line) { line.user.release(); }},
    {"click", click},
    {"drag", drag},
    {"key", [](Line& line) { line.user.key(KEYS.at(line.rest())); }},
    {"type", [](Line& line) { line.user.type(line.rest()); }},
    {"picture", [](Line& line) { line.user.writePicture(line.folder + "/" + line.rest() + ".png"); }},
};

}  // namespace

void act(User& user, std::istream& actions, const std::string& folder) {
  std::string text;
  for (int number = 1; std::getline(actions, text); ++number) {
    Line line{user, std::istringstream(text), folder};
    std::string action;
    if (!(line.words >> action) || action.starts_with('#')) continue;
    try {
      ACTIONS.at(action)(line);
    } catch (const std::exception& error) {
      throw std::runtime_error("line " + std::to_string(number) + ", " + text + ": " + error.what());
    }
  }
}

}  // namespace driver
