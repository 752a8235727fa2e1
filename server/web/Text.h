#pragma once

#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

std::vector<std::string> split(std::string_view text, char separator);

std::string lowerCase(std::string text);

// Decimal digits with an optional minus, within 32 bits.
std::optional<int> wholeNumber(std::string_view text);

// Undoes percent-encoding; in forms and queries a plus stands for a blank.
std::string percentDecoded(std::string_view text, bool plusIsBlank);

// The variables of a query or a form body. Of a repeated name the last value holds.
std::map<std::string, std::string> formVariables(std::string_view text);

// The texts and numbers of a JSON object, as texts.
std::map<std::string, std::string> jsonVariables(const std::string& text);

std::string xmlEscaped(std::string_view text);
