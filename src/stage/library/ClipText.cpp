/*
 * Cuts attribute text into words, numbers and moves for the motion parser and the rules. next()
 * takes a part off the front of the caller's view, so loops run until that view is empty. The
 * parts point into the caller's text and live only as long as it does.
 */
#include "stage/library/ClipText.h"

#include <charconv>
#include <stdexcept>

namespace stage::clipText {

namespace {

constexpr std::string_view BLANKS = " \t\r\n";
constexpr std::string_view SEPARATORS = " ,\t\r\n";
constexpr double LARGEST_NUMBER = 20'000;

}  // namespace

void fail(const std::string& what, std::string_view text) {
  throw std::runtime_error(what + " \"" + std::string(text.substr(0, 60)) + "\"");
}

std::string_view trimmed(std::string_view text) {
  const auto first = text.find_first_not_of(BLANKS);
  if (first == text.npos) return {};
  return text.substr(first, text.find_last_not_of(BLANKS) - first + 1);
}

std::string_view next(std::string_view& text, std::string_view marks) {
  const auto end = text.find_first_of(marks);
  const auto part = text.substr(0, end);
  // The mark is used up with the part; without a mark the rest is taken whole and nothing is left.
  text = end == text.npos ? std::string_view{} : text.substr(end + 1);
  return trimmed(part);
}

std::vector<double> numbers(std::string_view text) {
  std::vector<double> numbers;
  while (true) {
    // When only separators are left the search gives npos, and the minimum turns that into
    // removing everything.
    text.remove_prefix(std::min(text.find_first_not_of(SEPARATORS), text.size()));
    if (text.empty()) return numbers;
    // std::from_chars takes no plus sign, so it is stepped over.
    const auto digits = text.substr(text.front() == '+');
    double number = 0;
    const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), number);
    // Written as a negation so that NaN, which fails every comparison, is refused too.
    if (error != std::errc{} || !(std::abs(number) <= LARGEST_NUMBER))
      fail("not a number that can be used:", text);
    numbers.push_back(number);
    // No separator is needed after a number: "1.5-2" gives 1.5 and -2.
    text.remove_prefix(size_t(end - text.data()));
  }
}

void eachMove(std::string_view text,
              const std::function<void(std::string_view name, const std::vector<double>& numbers)>& tell) {
  for (text = trimmed(text); !text.empty(); text = trimmed(text)) {
    const auto name = next(text, "(");
    // In "scale(2), rotate(5)" the second name still has its comma in front, which goes here.
    const auto bare = name.substr(std::min(name.find_first_not_of(SEPARATORS), name.size()));
    tell(bare, numbers(next(text, ")")));
  }
}

}  // namespace stage::clipText
