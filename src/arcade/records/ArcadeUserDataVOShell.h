#pragma once

#include <cstdint>

#include "common/records/UserDataVOShell.h"

namespace arcade {

// Base of what an arcade game keeps for the student on the server. All its numbers only rise. Answers of the
// server are joined with what has risen here meanwhile, and saves with what is stored there, so nothing is
// lost, in whatever order they come.
class ArcadeUserDataVOShell : public common::UserDataVOShell {
 public:
  static constexpr const char* GAMES_STARTED = "gamesStarted";
  static constexpr const char* GAMES_COMPLETED = "gamesCompleted";
  static constexpr const char* ALL_TIME_HIGH_SCORE = "allTimeHighScore";

  // A smaller number changes nothing.
  std::uint32_t gamesStarted() const { return number(GAMES_STARTED); }
  void setGamesStarted(std::uint32_t value) { raise(GAMES_STARTED, value); }
  void incrementGamesStarted() { increment(GAMES_STARTED); }
  std::uint32_t gamesCompleted() const { return number(GAMES_COMPLETED); }
  void setGamesCompleted(std::uint32_t value) { raise(GAMES_COMPLETED, value); }
  void incrementGamesCompleted() { increment(GAMES_COMPLETED); }
  std::uint32_t allTimeHighScore() const { return number(ALL_TIME_HIGH_SCORE); }
  // Not with the help of a secret code.
  void setAllTimeHighScore(std::uint32_t value);

  // Takes what the server had. What is no record is reported and changes nothing.
  void decode(const std::string& data) override;
  // Whether the server's answer has come.
  bool isLoaded() const { return isLoaded_; }

  // Empties the record of another student.
  void belongTo(int userId);
  virtual void clear();

 protected:
  // 0 for a member that is no whole number.
  std::uint32_t number(std::string_view name) const;
  void raise(std::string_view name, std::uint32_t value);
  void increment(std::string_view name) { raise(name, number(name) + 1); }

 private:
  bool isLoaded_ = false;
  int userId_ = 0;
};

}  // namespace arcade
