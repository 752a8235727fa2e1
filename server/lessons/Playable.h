#pragma once

#include <filesystem>
#include <set>
#include <string>

// What the app can play, by the names and numbers of the requests. Whoever builds a module or a game says so
// in menu.json, and everything that the school offers follows.
class Playable {
 public:
  // With `whole`, also every subject and game that the file names as not built yet.
  Playable(const std::filesystem::path& file, bool whole);

  bool subject(const std::string& name) const { return subjects_.contains(name); }
  // Of a spelling game, by its number.
  bool game(int number) const { return games_.contains(number); }
  bool prizeWheel() const { return prizeWheel_; }

 private:
  std::set<std::string> subjects_;
  std::set<int> games_;
  bool prizeWheel_;
};
