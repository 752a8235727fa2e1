#include "levels/turtleknock/Sketch.h"

#include <algorithm>
#include <cmath>
#include <sstream>
#include <stdexcept>

namespace knocks {

namespace {

constexpr double COLUMN = 10;
constexpr double ROW = 20;
constexpr char SEA = '~';
constexpr double SEA_Y = 580;
// Pieces that overlap less than this stand side by side.
constexpr double SLACK = 3;

struct Letter {
  char letter;
  const char* constant;
  double rotation = 0;
};

constexpr Letter LETTERS[] = {
    {'T', "TURTLE_BLUE"},
    {'R', "TURTLE_RED"},
    {'G', "TURTLE_GREEN"},
    {'B', "BOMB"},
    {'C', "CRATE"},
    {'D', "OIL_DRUM"},
    {'O', "WHEEL"},
    {'F', "RAFT"},
    {'E', "ELASTIC"},
    {'=', "METAL_LARGE"},
    {'-', "METAL_MED"},
    {'H', "METAL_LARGE", 90},
    {'|', "METAL_MED", 90},
    {'o', "METAL_CIRCLE"},
    {'#', "METAL_SQUARE"},
    {'\\', "METAL_CORNER"},
    {'/', "METAL_CORNER", 90},
    {'L', "STONE_LARGE"},
    {'M', "STONE_MED"},
    {'S', "STONE_SMALL"},
    {'N', "STONE_THIN"},
    {'y', "STONE_THIN", 90},
    {'Z', "STONE_LARGE", 90},
    {'W', "WOOD_LARGE"},
    {'w', "WOOD_MED"},
    {'v', "WOOD_SMALL"},
    {'I', "WOOD_MED", 90},
    {'i', "WOOD_SMALL", 90},
    {'K', "GLASS_LARGE"},
    {'k', "GLASS_MED"},
    {'g', "GLASS_SMALL"},
    {'n', "GLASS_THIN"},
    {'Y', "GLASS_THIN", 90},
    {'z', "GLASS_LARGE", 90},
};

struct Size {
  double width;
  double height;
};

const std::map<std::string, Size, std::less<>> SIZES = {
    {"TURTLE_BLUE", {40, 40}},  {"TURTLE_RED", {40, 40}},   {"TURTLE_GREEN", {40, 40}},
    {"BOMB", {63, 63}},         {"CRATE", {63, 63}},        {"OIL_DRUM", {53, 53}},
    {"WHEEL", {53, 53}},        {"RAFT", {260, 63}},        {"ELASTIC", {104, 14}},
    {"METAL_LARGE", {105, 15}}, {"METAL_MED", {53, 15}},    {"METAL_CIRCLE", {30, 30}},
    {"METAL_SQUARE", {22, 22}}, {"METAL_CORNER", {41, 41}}, {"STONE_LARGE", {70, 35}},
    {"STONE_MED", {33, 33}},    {"STONE_SMALL", {16, 16}},  {"STONE_THIN", {70, 17}},
    {"WOOD_LARGE", {260, 14}},  {"WOOD_MED", {71, 13}},     {"WOOD_SMALL", {52, 13}},
    {"GLASS_LARGE", {70, 35}},  {"GLASS_MED", {33, 33}},    {"GLASS_SMALL", {16, 16}},
    {"GLASS_THIN", {70, 17}}};

bool hangs(const std::string& constant) { return constant.starts_with("METAL") || constant == "ELASTIC"; }

Size sizeOf(const std::string& constant, double rotation, double scale) {
  const auto size = SIZES.find(constant);
  if (size == SIZES.end()) throw std::runtime_error("no such piece: " + constant);
  const double turn = rotation * M_PI / 180;
  const double width = size->second.width * scale, height = size->second.height * scale;
  return {std::abs(width * std::cos(turn)) + std::abs(height * std::sin(turn)),
          std::abs(width * std::sin(turn)) + std::abs(height * std::cos(turn))};
}

}  // namespace

Sketch::Sketch(const std::string& text) {
  for (const Letter& letter : LETTERS) letters_[letter.letter] = {letter.constant, letter.rotation};
  std::istringstream lines(text);
  std::string line;
  while (std::getline(lines, line) && !line.empty()) readLine(line);
  std::vector<std::string> rows;
  while (std::getline(lines, line)) rows.push_back(line);
  readPicture(rows);
  if (right_ != 0) shiftTo(right_);
  sink();
}

void Sketch::readLine(const std::string& line) {
  std::istringstream words(line);
  std::string word;
  words >> word;
  if (word == "shots")
    words >> shots_;
  else if (word == "stars")
    words >> twoStar_ >> threeStar_;
  else if (word == "right")
    words >> right_;
  else if (word == "at") {
    Piece piece;
    words >> piece.constant >> piece.x >> piece.y;
    if (words >> piece.rotation) words >> piece.scale;
    piece.isExact = true;
    pieces_.push_back(piece);
    return;
  } else if (std::string sign; word.size() == 1 && words >> sign && sign == "=") {
    Piece piece;
    words >> piece.constant;
    if (words >> piece.rotation) words >> piece.scale;
    letters_[word.front()] = piece;
    return;
  } else
    throw std::runtime_error("can't read: " + line);
  if (!words) throw std::runtime_error("can't read: " + line);
}

void Sketch::readPicture(const std::vector<std::string>& rows) {
  for (std::size_t row = 0; row < rows.size(); ++row)
    for (std::size_t column = 0; column < rows[row].size(); ++column) {
      const char letter = rows[row][column];
      if (letter == ' ' || letter == SEA) continue;
      if (!letters_.contains(letter)) throw std::runtime_error(std::string("no such letter: ") + letter);
      Piece piece = letters_.at(letter);
      piece.x = column * COLUMN;
      piece.y = SEA_Y - (rows.size() - 1 - row) * ROW;
      pieces_.push_back(piece);
    }
}

void Sketch::shiftTo(double right) {
  double furthest = -1e9;
  for (const Piece& piece : pieces_)
    if (!piece.isExact) furthest = std::max(furthest, piece.x);
  for (Piece& piece : pieces_)
    if (!piece.isExact) piece.x += right - furthest;
}

// From the bottom up, so that each finds all that it may stand on. A level of very places only keeps their
// order.
void Sketch::sink() {
  if (std::ranges::all_of(pieces_, &Piece::isExact)) return;
  for (Piece& piece : pieces_) piece.drawnY = piece.y;
  std::ranges::stable_sort(pieces_, std::ranges::greater(), &Piece::y);
  std::vector<bool> stands(pieces_.size());
  for (std::size_t i = 0; i < pieces_.size(); ++i)
    stands[i] = pieces_[i].isExact || hangs(pieces_[i].constant);
  for (std::size_t i = 0; i < pieces_.size(); ++i) {
    Piece& piece = pieces_[i];
    if (stands[i]) continue;
    const Size size = sizeOf(piece.constant, piece.rotation, piece.scale);
    double ground = 1e9;
    for (std::size_t j = 0; j < pieces_.size(); ++j) {
      const Piece& other = pieces_[j];
      if (!stands[j] || other.drawnY <= piece.drawnY) continue;
      const Size below = sizeOf(other.constant, other.rotation, other.scale);
      if (std::abs(other.x - piece.x) < (size.width + below.width) / 2 - SLACK)
        ground = std::min(ground, other.y - below.height / 2);
    }
    if (ground < 1e9) piece.y = std::floor(ground - size.height / 2);
    stands[i] = true;
  }
}

std::string Sketch::levelText() const {
  std::ostringstream text;
  text << R"({"twoStar":)" << twoStar_ << R"(,"threeStar":)" << threeStar_ << R"(,"numShots":)" << shots_
       << R"(,"levels":[)";
  const char* comma = "";
  for (const Piece& piece : pieces_) {
    text << std::exchange(comma, ",") << R"({"x":)" << piece.x << R"(,"y":)" << piece.y << R"(,"rotation":)"
         << piece.rotation << R"(,"scale":)" << piece.scale << R"(,"className":")" << piece.constant
         << R"("})";
  }
  text << "]}";
  return text.str();
}

}  // namespace knocks
