#pragma once

#include <string>
#include <string_view>
#include <vector>

// What an English word ends with, and how that sounds. Between two sounds stands a blank; a vowel has a
// digit, which tells whether it is stressed.
struct Ending {
  std::string_view letters;
  std::string_view sounds;
};

// A word has the first one before which an English word is left.
inline constexpr Ending ENDINGS[] = {{"s", "z"},
                                     {"es", "z"},
                                     {"ed", "d"},
                                     {"ing", "ih0 ng"},
                                     {"er", "er0"},
                                     {"est", "ax0 s t"},
                                     {"ly", "l iy0"},
                                     {"ally", "l iy0"},
                                     {"less", "l ax0 s"},
                                     {"ness", "n ax0 s"},
                                     {"ess", "ax0 s"},
                                     {"able", "ax0 b ax0 l"},
                                     {"ment", "m ax0 n t"},
                                     {"man", "m ax0 n"},
                                     {"ise", "ay1 z"},
                                     {"y", "iy0"}};

// What a word may have been before it got its ending, the likeliest first: "bake" or "bak" of "baked".
std::vector<std::string> stems(const std::string& word, const Ending& ending);

// How a word sounds with the ending, from how it sounds without.
std::string withEnding(std::string sounds, const Ending& ending);

// How a word sounds, from how it sounds with "s", "ed" or "ing".
std::string withoutEnding(std::string sounds, const std::string& word);
