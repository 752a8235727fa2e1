#include "stage/values/Encoding.h"

#include <charconv>
#include <optional>

#include "stage/values/Text.h"
#include "stage/values/Utf8.h"

namespace stage::encoding {

namespace {

constexpr char DIGITS[] = "0123456789ABCDEF";

void appendHex(std::string& text, unsigned number, int digits) {
  while (digits-- > 0) text += DIGITS[(number >> (4 * digits)) & 15];
}

// The number that stands at `place` in exactly so many hexadecimal digits.
std::optional<unsigned> readHex(std::string_view text, std::size_t place, std::size_t digits) {
  if (place + digits > text.size()) return std::nullopt;
  const char* first = text.data() + place;
  unsigned number = 0;
  const auto [end, error] = std::from_chars(first, first + digits, number, 16);
  return error == std::errc() && end == first + digits ? std::optional(number) : std::nullopt;
}

bool isKept(char character, std::string_view others) {
  return text::isPlainLetterOrDigit(character) || others.find(character) != std::string_view::npos;
}

std::string encodedBut(std::string_view text, std::string_view kept) {
  std::string result;
  for (const char character : text) {
    if (isKept(character, kept)) {
      result += character;
    } else {
      result += '%';
      appendHex(result, static_cast<unsigned char>(character), 2);
    }
  }
  return result;
}

void appendEscaped(std::string& text, unsigned unit) {
  if (unit < 256) {
    text += '%';
    appendHex(text, unit, 2);
  } else {
    text += "%u";
    appendHex(text, unit, 4);
  }
}

}  // namespace

std::string percentEncoded(std::string_view text) { return encodedBut(text, "-_.~"); }
std::string pathEncoded(std::string_view path) { return encodedBut(path, "-_.~/"); }

std::string percentDecoded(std::string_view text) {
  std::string result;
  for (std::size_t i = 0; i < text.size(); ++i) {
    const auto byte = text[i] == '%' ? readHex(text, i + 1, 2) : std::nullopt;
    result += byte ? static_cast<char>(*byte) : text[i];
    if (byte) i += 2;
  }
  return result;
}

std::string escaped(std::string_view text) {
  std::string result;
  utf8::forEach(text, [&](utf8::Character each) {
    if (each.code < 128 && isKept(static_cast<char>(each.code), "@*_+-./")) {
      result += static_cast<char>(each.code);
    } else if (each.units() == 1) {
      appendEscaped(result, each.code);
    } else {
      appendEscaped(result, 0xD800 + ((each.code - 0x10000) >> 10));
      appendEscaped(result, 0xDC00 + ((each.code - 0x10000) & 0x3FF));
    }
  });
  return result;
}

std::string unescaped(std::string_view text) {
  std::string result;
  unsigned high = 0;  // the first half of a character beyond U+FFFF that waits for its second
  for (std::size_t i = 0; i < text.size();) {
    const bool wide = text.substr(i, 2) == "%u";
    const auto unit = text[i] != '%' ? std::nullopt
                      : wide         ? readHex(text, i + 2, 4)
                                     : readHex(text, i + 1, 2);
    if (high && unit && *unit >= 0xDC00 && *unit <= 0xDFFF) {
      utf8::append(result, 0x10000 + ((high - 0xD800) << 10) + (*unit - 0xDC00));
      high = 0;
      i += 6;
      continue;
    }
    if (high) utf8::append(result, utf8::BROKEN);
    const unsigned code = unit.value_or(0);
    high = code >= 0xD800 && code <= 0xDBFF ? code : 0;
    if (!unit)
      result += text[i];
    else if (!high)
      utf8::append(result, code);
    i += !unit ? 1 : wide ? 6 : 3;
  }
  if (high) utf8::append(result, utf8::BROKEN);
  return result;
}

}  // namespace stage::encoding
