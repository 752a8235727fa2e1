#pragma once

#include <string>

// A text as a field of the app gives it: without blanks and tabs at its ends, and with one blank between two
// words.
std::string singleSpaced(const std::string& text);

// Whether a field can give this very text: it holds something, and the app has a key for all of it. There is
// none for é and ’.
bool canBeTyped(const std::string& text);
