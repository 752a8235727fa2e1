/*
 * Splits, decodes and escapes the texts of HTTP requests and replies. The form reader builds on
 * split and percentDecoded; malformed input gives an empty result or is kept as it came, rather
 * than raising an error.
 */
#include "server/web/Text.h"

#include <algorithm>
#include <charconv>
#include <nlohmann/json.hpp>

std::vector<std::string> split(std::string_view text, char separator) {
  std::vector<std::string> pieces;
  std::size_t start = 0;
  // Empty pieces are kept: "a//b" gives "a", "" and "b". Empty text gives one empty piece, so
  // callers may use back() without a check.
  for (std::size_t end; (end = text.find(separator, start)) != std::string_view::npos; start = end + 1) {
    pieces.emplace_back(text.substr(start, end - start));
  }
  pieces.emplace_back(text.substr(start));
  return pieces;
}

std::string lowerCase(std::string text) {
  // Taken as unsigned, because tolower is undefined for negative values other than EOF.
  std::transform(text.begin(), text.end(), text.begin(), [](unsigned char c) { return std::tolower(c); });
  return text;
}

std::optional<int> wholeNumber(std::string_view text) {
  int number = 0;
  const auto [end, fault] = std::from_chars(text.data(), text.data() + text.size(), number);
  // The whole text must be used up: "12a" stops at the "a" and gives nothing, as does a number too
  // large for int.
  if (text.empty() || fault != std::errc() || end != text.data() + text.size()) return std::nullopt;
  return number;
}

std::string percentDecoded(std::string_view text, bool plusIsBlank) {
  std::string decoded;
  for (std::size_t i = 0; i < text.size(); ++i) {
    unsigned char byte = 0;
    const char* const digits = text.data() + i + 1;
    // Both digits must be there and be hexadecimal: "%41" becomes "A", while "%4" at the end and
    // "%4g" stay as they are.
    if (text[i] == '%' && i + 2 < text.size() &&
        std::from_chars(digits, digits + 2, byte, 16).ptr == digits + 2) {
      decoded += static_cast<char>(byte);
      i += 2;
    } else {
      decoded += text[i] == '+' && plusIsBlank ? ' ' : text[i];
    }
  }
  return decoded;
}

std::map<std::string, std::string> formVariables(std::string_view text) {
  std::map<std::string, std::string> variables;
  // Split before decoding, so that an encoded "&" or "=" stays inside its name or value.
  for (const std::string& pair : split(text, '&')) {
    // Without "=", the whole pair is the name and its value is empty; a pair with an empty name is
    // skipped.
    const std::size_t equals = std::min(pair.find('='), pair.size());
    if (equals == 0) continue;
    const std::string_view value = std::string_view(pair).substr(std::min(equals + 1, pair.size()));
    variables[percentDecoded(pair.substr(0, equals), true)] = percentDecoded(value, true);
  }
  return variables;
}

std::map<std::string, std::string> jsonVariables(const std::string& text) {
  std::map<std::string, std::string> variables;
  // With exceptions turned off, broken JSON gives a discarded value, which is no object and so
  // yields no variables.
  const auto object = nlohmann::json::parse(text, nullptr, false);
  if (!object.is_object()) return variables;
  for (const auto& [name, value] : object.items()) {
    if (value.is_string()) variables[name] = value;
    // The number 5 becomes the text "5"; booleans, nulls and nested values are left out.
    if (value.is_number()) variables[name] = value.dump();
  }
  return variables;
}

// Single quotes stay as they are, so an attribute that takes this text must stand in double
// quotes.
std::string xmlEscaped(std::string_view text) {
  static const std::map<char, const char*> codes{
      {'&', "&amp;"}, {'<', "&lt;"}, {'>', "&gt;"}, {'"', "&quot;"}};
  std::string escaped;
  for (const char c : text) {
    const auto code = codes.find(c);
    code == codes.end() ? escaped += c : escaped += code->second;
  }
  return escaped;
}
