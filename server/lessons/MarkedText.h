#pragma once

#include <nlohmann/json_fwd.hpp>
#include <string>
#include <string_view>
#include <vector>

// A word of a line, or what stands in braces in its place.
struct TextPiece {
  std::string text;
  bool inBraces = false;
  bool joined = false;  // no blank parts it from the piece before
  bool bold = false;
  bool italic = false;
};

// Splits a line of a content file, in which *this leans* and **this is heavy**.
std::vector<TextPiece> textPieces(std::string_view line);

// A word as the app sets and speaks it.
nlohmann::json wordElement(const TextPiece& piece, const std::string& sound);
// All words of a line without braces.
nlohmann::json wordElements(std::string_view line);
