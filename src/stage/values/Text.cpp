#include "stage/values/Text.h"

#include <glib.h>

#include "stage/values/Utf8.h"

namespace stage::text {

namespace {

bool isWhite(char32_t code) {
  return (code >= '\t' && code <= '\r') || code == 0xFEFF || g_unichar_isspace(code);
}

std::string mapped(std::string_view text, gunichar (*map)(gunichar)) {
  std::string result;
  result.reserve(text.size());
  utf8::forEach(text, [&](utf8::Character each) { utf8::append(result, map(each.code)); });
  return result;
}

template <class Test>
bool any(std::string_view text, Test&& test) {
  for (std::size_t place = 0; place < text.size();) {
    const utf8::Character character = utf8::at(text, place);
    if (test(character.code)) return true;
    place += character.bytes;
  }
  return false;
}

// Above the surrogates, whose units stand for all beyond U+FFFF, UTF-16 orders U+E000 to U+FFFF last.
char32_t rank(char32_t code) {
  return code > 0xFFFF ? code - 0x10000 + 0xE000 : code >= 0xE000 ? code + 0x110000 : code;
}

}  // namespace

std::size_t length(std::string_view text) {
  std::size_t units = 0;
  utf8::forEach(text, [&](utf8::Character each) { units += each.units(); });
  return units;
}

std::string cut(std::string_view text, std::size_t from, std::size_t to) {
  std::string result;
  std::size_t unit = 0;
  for (std::size_t place = 0; place < text.size() && unit < to;) {
    const utf8::Character character = utf8::at(text, place);
    if (unit >= from && character.units() <= to - unit) result += text.substr(place, character.bytes);
    unit += character.units();
    place += character.bytes;
  }
  return result;
}

int compare(std::string_view a, std::string_view b) {
  std::size_t inA = 0;
  std::size_t inB = 0;
  while (inA < a.size() && inB < b.size()) {
    const utf8::Character ofA = utf8::at(a, inA);
    const utf8::Character ofB = utf8::at(b, inB);
    if (ofA.code != ofB.code) return rank(ofA.code) < rank(ofB.code) ? -1 : 1;
    inA += ofA.bytes;
    inB += ofB.bytes;
  }
  return inA < a.size() ? 1 : inB < b.size() ? -1 : 0;
}

std::vector<std::string> characters(std::string_view text) {
  std::vector<std::string> result;
  utf8::forEach(text, [&](utf8::Character each) { utf8::append(result.emplace_back(), each.code); });
  return result;
}

std::string repaired(std::string_view text) {
  return mapped(text, [](gunichar code) { return code; });
}

std::string lowerCase(std::string_view text) { return mapped(text, g_unichar_tolower); }
std::string upperCase(std::string_view text) { return mapped(text, g_unichar_toupper); }

std::vector<std::string> split(std::string_view text, std::string_view separator) {
  std::vector<std::string> parts;
  for (std::size_t end; !separator.empty() && (end = text.find(separator)) != END;) {
    parts.emplace_back(text.substr(0, end));
    text.remove_prefix(end + separator.size());
  }
  parts.emplace_back(text);
  return parts;
}

std::string join(const std::vector<std::string>& parts, std::string_view separator) {
  std::string text;
  for (const std::string& part : parts) {
    if (&part != &parts.front()) text += separator;
    text += part;
  }
  return text;
}

std::string replaced(std::string_view text, std::string_view old, std::string_view with) {
  return join(split(text, old), with);
}

std::string trim(std::string_view text) {
  std::size_t from = END;
  std::size_t to = 0;
  for (std::size_t place = 0; place < text.size();) {
    const utf8::Character character = utf8::at(text, place);
    if (!isWhite(character.code)) {
      from = std::min(from, place);
      to = place + character.bytes;
    }
    place += character.bytes;
  }
  return from == END ? std::string() : std::string(text.substr(from, to - from));
}

std::string withoutWhiteSpace(std::string_view text) {
  std::string result;
  utf8::forEach(text, [&](utf8::Character each) {
    if (!isWhite(each.code)) utf8::append(result, each.code);
  });
  return result;
}

bool hasWhiteSpace(std::string_view text) { return any(text, isWhite); }

bool isBlank(std::string_view text) {
  return !any(text, [](char32_t code) { return !isWhite(code); });
}

bool isPlainLetterOrDigit(char character) { return g_ascii_isalnum(character); }

bool hasLetterOrDigit(std::string_view text) { return any(text, g_unichar_isalnum); }

bool hasDigit(std::string_view text) {
  return any(text, [](char32_t code) { return code >= '0' && code <= '9'; });
}

}  // namespace stage::text
