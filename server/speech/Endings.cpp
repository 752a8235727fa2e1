#include "server/speech/Endings.h"

#include <algorithm>
#include <cctype>

namespace {

bool isOneOf(std::string_view sound, std::string_view sounds) {
  return (' ' + std::string(sounds) + ' ').find(' ' + std::string(sound) + ' ') != std::string::npos;
}

// "Cats", "dogs" and "foxes" end in three ways, and so do "baked", "called" and "wanted".
std::string_view soundsAfter(std::string_view last, std::string_view ending) {
  if (ending == "z")
    return isOneOf(last, "s z sh ch jh zh") ? "ih0 z" : isOneOf(last, "p t k f th") ? "s" : "z";
  if (ending == "d") return isOneOf(last, "t d") ? "ih0 d" : isOneOf(last, "p k f th s sh ch") ? "t" : "d";
  return ending;
}

void dropLast(std::string& sounds) { sounds.erase(std::min(sounds.size(), sounds.rfind(' '))); }

}  // namespace

std::vector<std::string> stems(const std::string& word, const Ending& ending) {
  const std::string stem = word.substr(0, word.size() - ending.letters.size());
  if (stem.size() < 3 || (ending.letters == "s" && stem.ends_with('s'))) return {};
  const std::string shorter = stem.substr(0, stem.size() - 1);
  if (stem.back() == 'i') return {shorter + 'y', stem};  // "tidier", "skiing"
  if (std::string_view("aeiy").find(ending.letters.front()) == std::string_view::npos)
    return {stem};                                                        // "gladly"
  if (stem.back() == shorter.back()) return {stem, shorter, stem + 'e'};  // "telling", "budding"
  return {stem + 'e', stem};                                              // "baking", "asking"
}

std::string withEnding(std::string sounds, const Ending& ending) {
  const auto turn = [&](std::string_view end, std::string_view other) {
    if (sounds.ends_with(end)) sounds.replace(sounds.size() - end.size(), end.size(), other);
  };
  if (ending.letters == "ly") turn(" iy0", " ax0");                           // "tidily"
  if (ending.letters == "y" || ending.letters == "er") turn(" ax0 l", " l");  // "wriggler"
  if (ending.sounds.front() == 'l') turn(" l", "");                           // "totally"
  const std::string last = sounds.substr(sounds.rfind(' ') + 1);
  return sounds + ' ' + std::string(soundsAfter(last, ending.sounds));
}

std::string withoutEnding(std::string sounds, const std::string& word) {
  dropLast(sounds);
  if (!word.ends_with('a') && (sounds.ends_with(" ih0") || sounds.ends_with(" ax0"))) dropLast(sounds);
  // "Rustling" has a sound less than "rustle".
  if (word.ends_with("le") && sounds.ends_with(" l") && !std::isdigit(sounds[sounds.size() - 3]))
    sounds.insert(sounds.size() - 1, "ax0 ");
  return sounds;
}
