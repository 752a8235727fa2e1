#pragma once

#include <random>

#include "child/mash/Diary.h"
#include "child/mash/Game.h"
#include "child/mash/Ledger.h"
#include "child/mash/SlowLine.h"
#include "child/mash/Umpire.h"

namespace mash {

// Taps, drags and types at random on a slow line, while the school misbehaves and the app goes to the
// background and back. When it has to wait it does the same again, or tries every way out. It signs in as one
// student or another whenever it can, and never quits. With a game it comes back to that game whenever it has
// left it, and mostly plays it well; without one it goes from game to game.
class ImpatientChild {
 public:
  ImpatientChild(visit::Visit& visit, Diary& diary, std::uint64_t seed, const Game* game = nullptr);

  void play(double milliseconds);
  // Whether the game, played well from here on, ends as it should.
  bool canFinish();
  // Whether the app still reacts, after the school has come to its senses and every question is answered.
  bool isAnswered();
  const std::string& fault() const { return umpire_->fault().empty() ? ledger_->fault() : umpire_->fault(); }

 private:
  void actOnce();
  void actInGame();
  void fidget();
  void tap(int times);
  void drag();
  void pressKey();
  void trouble();
  void endTrouble();
  void visitBackground();
  void waitForMinutes();

  // Has the ledger note what has happened, and compare it when nothing is on its way.
  void keepAccount();
  void settle();

  void signIn();
  bool isInGame() const;
  void goToGame();
  void attempt(const Game::Action& action);
  void leaveModule();
  void stay();
  // So that the game goes on.
  bool answerAnyPopup();
  // Presses these buttons in turn, as one popup may cover another.
  void closePopups(std::initializer_list<const char*> buttons);
  // Presses the first of these buttons that is shown.
  bool answerPopup(std::initializer_list<const char*> buttons);

  int below(int end) { return std::uniform_int_distribution(0, end - 1)(random_); }
  template <class Things>
  const auto& oneOf(const Things& things) {
    return things[std::size_t(below(int(std::size(things))))];
  }
  stage::Point anywhere();
  void note(const std::string& step);

  visit::Visit& visit_;
  Diary& diary_;
  std::mt19937_64 random_;
  // The present one.
  const Game* game_;
  const bool roams_;
  stage::Ref<Umpire> umpire_ = stage::make<Umpire>(visit_.runtime().stage());
  SlowLine line_;
  stage::Ref<Ledger> ledger_;
  // How much had been asked when the accounts were compared last.
  int compared_ = 0;
  bool isInTrouble_ = false;
  double end_ = 0;
};

}  // namespace mash
