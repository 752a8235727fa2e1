#pragma once

// The codes of the keys. Letters have the code of their capital, digits that of their character.
namespace stage::keys {

constexpr int BACKSPACE = 8;
constexpr int TAB = 9;
constexpr int RETURN = 13;
constexpr int SHIFT = 16;
constexpr int CONTROL = 17;
constexpr int CAPS_LOCK = 20;
constexpr int SPACE = 32;
constexpr int LEFT = 37;
constexpr int UP = 38;
constexpr int RIGHT = 39;
constexpr int DOWN = 40;
constexpr int DELETE = 46;
// The device's back key; Escape on a desktop.
constexpr int BACK = 16777238;
// All other keys have codes from here on.
constexpr int OTHERS = 256;

}  // namespace stage::keys
