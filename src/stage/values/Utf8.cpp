#include "stage/values/Utf8.h"

#include <glib.h>

namespace stage::utf8 {

Character at(std::string_view text, std::size_t place) {
  const auto first = static_cast<unsigned char>(text[place]);
  if (first < 0x80) return {first, 1};
  const gunichar code = g_utf8_get_char_validated(
      text.data() + place, static_cast<gssize>(std::min<std::size_t>(4, text.size() - place)));
  if (code == static_cast<gunichar>(-1) || code == static_cast<gunichar>(-2)) return {BROKEN, 1};
  return {code, static_cast<std::size_t>(g_unichar_to_utf8(code, nullptr))};
}

void append(std::string& text, char32_t code) {
  char bytes[6];
  text.append(bytes,
              static_cast<std::size_t>(g_unichar_to_utf8(g_unichar_validate(code) ? code : BROKEN, bytes)));
}

}  // namespace stage::utf8
