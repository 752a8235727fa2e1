#pragma once

#include <string>
#include <string_view>
#include <vector>

// What the app does with texts. They are UTF-8; lengths, places and order count UTF-16 units, as the server
// and stored data do: an accented letter is 1, an emoji 2. Nothing here fails on broken UTF-8 or grows slow
// on long texts.
namespace stage::text {

constexpr std::size_t END = std::string_view::npos;

std::size_t length(std::string_view text);
// The part from the unit `from` up to, not including, the unit `to`. A character cut in two is left out.
std::string cut(std::string_view text, std::size_t from, std::size_t to = END);
// Less than 0, 0 or more than 0. The order in which lists of texts are sorted.
int compare(std::string_view a, std::string_view b);
inline bool before(std::string_view a, std::string_view b) { return compare(a, b) < 0; }
// The single characters, each as a text.
std::vector<std::string> characters(std::string_view text);
// With U+FFFD in place of what is no UTF-8.
std::string repaired(std::string_view text);

// For the letters of every script.
std::string lowerCase(std::string_view text);
std::string upperCase(std::string_view text);

// At every single separator; a text without one gives itself alone, also when it is empty.
std::vector<std::string> split(std::string_view text, std::string_view separator);
std::string join(const std::vector<std::string>& parts, std::string_view separator);
std::string replaced(std::string_view text, std::string_view old, std::string_view with);

// White space is that of all Unicode.
std::string trim(std::string_view text);
std::string withoutWhiteSpace(std::string_view text);
bool hasWhiteSpace(std::string_view text);
// True for the empty text too.
bool isBlank(std::string_view text);

// A–Z, a–z and 0–9 only.
bool isPlainLetterOrDigit(char character);
// A letter or digit of any script.
bool hasLetterOrDigit(std::string_view text);
bool hasDigit(std::string_view text);

}  // namespace stage::text
