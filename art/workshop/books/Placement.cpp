#include "workshop/books/Placement.h"

#include <charconv>
#include <optional>
#include <random>
#include <sstream>
#include <stdexcept>

namespace workshop {
namespace {

std::vector<std::string> split(const std::string& text, char mark) {
  std::vector<std::string> parts;
  std::istringstream stream(text);
  for (std::string part; std::getline(stream, part, mark);) parts.push_back(part);
  return parts;
}

std::optional<double> readNumber(std::string_view text) {
  if (text.starts_with('+')) text.remove_prefix(1);
  double number = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  if (text.empty() || error != std::errc{} || end != text.data() + text.size()) return std::nullopt;
  return number;
}

// "120" or "40..200".
std::optional<Placement::Range> readRange(const std::string& text) {
  const auto dots = text.find("..");
  const auto from = readNumber(text.substr(0, dots));
  const auto to = dots == text.npos ? from : readNumber(text.substr(dots + 2));
  if (!from || !to) return std::nullopt;
  return Placement::Range{*from, *to};
}

// The same numbers for the same line on every machine.
class Dice {
 public:
  explicit Dice(const std::string& line) {
    std::seed_seq seed(line.begin(), line.end());
    engine_.seed(seed);
  }
  double roll() { return engine_() / 4294967296.0; }

 private:
  std::mt19937 engine_;
};

}  // namespace

Placement::Placement(std::string_view line) : line_(line) {
  std::istringstream words(line_);
  std::string word;
  words >> word;
  if (const auto count = readNumber(word)) {
    count_ = int(*count);
    if (count_ < 1 || count_ > 60) throw std::runtime_error("not a number of things: " + word);
    words >> word;
  }
  const auto dot = word.find('.');
  part_ = word.substr(0, dot);
  if (dot != word.npos) poses_ = split(word.substr(dot + 1), ',');
  std::vector<Range> numbers;
  while (words >> word) {
    const auto equals = word.find('=');
    if (const auto range = readRange(word))
      numbers.push_back(*range);
    else if (equals != word.npos)
      settings_[word.substr(0, equals)] = word.substr(equals + 1);
    else
      words_.push_back(word);
  }
  readNumbers(numbers);
}

void Placement::readNumbers(std::vector<Range>& numbers) {
  if (numbers.size() > 3) throw std::runtime_error("more than three numbers: " + line_);
  if (numbers.size() == 1) throw std::runtime_error("a place needs two numbers: " + line_);
  if (numbers.size() >= 2) x_ = numbers[0], y_ = numbers[1];
  if (numbers.size() == 3) size_ = numbers[2];
}

bool Placement::says(std::string_view word) const {
  return std::find(words_.begin(), words_.end(), word) != words_.end();
}

double Placement::number(const std::string& setting, double otherwise) const {
  const auto found = settings_.find(setting);
  if (found == settings_.end()) return otherwise;
  const auto number = readNumber(found->second);
  if (!number) throw std::runtime_error(setting + " takes a number: " + line_);
  return *number;
}

std::vector<Placement::Thing> Placement::things() const {
  Dice dice(line_);
  std::vector<Thing> things;
  // Each thing has its own stretch of the width, in a shuffled order of depths.
  const double stride = 0.618034, start = dice.roll();
  for (int i = 0; i < count_; ++i) {
    Thing thing;
    const double across = count_ == 1 ? 0.5 : (i + 0.2 + 0.6 * dice.roll()) / count_;
    const double depth = count_ == 1 ? 0.5 : std::fmod(start + i * stride, 1.0);
    thing.x = x_.at(across);
    thing.y = y_.at(depth);
    thing.size = size_.at(depth);
    thing.flipped = says("flip") != (count_ > 1 && !says("same") && dice.roll() < 0.5);
    if (!poses_.empty()) thing.pose = poses_[std::size_t(i) % poses_.size()];
    for (const auto& [name, value] : settings_) {
      const auto options = split(value, ',');
      if (!options.empty()) thing.settings[name] = options[std::size_t(i) % options.size()];
    }
    things.push_back(std::move(thing));
  }
  std::stable_sort(things.begin(), things.end(), [](auto& one, auto& other) { return one.y < other.y; });
  return things;
}

}  // namespace workshop
