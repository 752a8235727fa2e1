#pragma once

#include <random>

#include "mash/Diary.h"
#include "visit/Visit.h"

namespace mash {

// Taps, drags and types at random, some hundred times a second, while the network comes and goes. It signs in
// whenever it can, and never quits. With a spelling game it comes back to that game whenever it has left it.
class ImpatientChild {
 public:
  static constexpr int NO_GAME = 0;

  ImpatientChild(visit::Visit& visit, Diary& diary, std::uint64_t seed, int spellingGameId = NO_GAME)
      : visit_(visit), diary_(diary), random_(seed), spellingGameId_(spellingGameId) {}

  void play(double milliseconds);
  // Whether the app still reacts, after the network has come back and every question is answered.
  bool isAnswered();

 private:
  void actOnce();
  void tap(int times);
  void drag();
  void pressKey();
  void toggleNetwork();

  bool opensSettings();
  void signIn();
  void openGame();
  void leaveModule();
  void stay();
  // Presses the first of these buttons that is shown.
  bool answerPopup(std::initializer_list<const char*> buttons);

  int below(int end) { return std::uniform_int_distribution(0, end - 1)(random_); }
  stage::Point anywhere();
  void note(const std::string& step);

  visit::Visit& visit_;
  Diary& diary_;
  std::mt19937_64 random_;
  int spellingGameId_;
  bool isNetworkLost_ = false;
};

}  // namespace mash
