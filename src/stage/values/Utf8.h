#pragma once

#include <cstddef>
#include <string>
#include <string_view>

// The characters of UTF-8 texts, one by one.
namespace stage::utf8 {

constexpr char32_t BROKEN = 0xFFFD;

struct Character {
  char32_t code;
  std::size_t bytes;
  // 2 above U+FFFF, else 1.
  std::size_t units() const { return code > 0xFFFF ? 2 : 1; }
};

// The character that begins at `place`, which must lie inside the text. A byte that begins none is BROKEN, 1
// byte long.
Character at(std::string_view text, std::size_t place);

// Appends a character; what is none, a lone surrogate for one, becomes BROKEN.
void append(std::string& text, char32_t code);

template <class Taker>
void forEach(std::string_view text, Taker&& taker) {
  for (std::size_t place = 0; place < text.size();) {
    const Character character = at(text, place);
    taker(character);
    place += character.bytes;
  }
}

}  // namespace stage::utf8
