#pragma once

#include <string>

// 256 random bits as text: a cookie's value or a token.
std::string newSecret();

// Stands for a text where the text itself must not be kept.
std::string fingerprint(const std::string& text);
