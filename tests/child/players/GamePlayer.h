#pragma once

#include "arcade/game/QMGameManager.h"
#include "common/tools/events/CustomEvent.h"

namespace players {

// Plays a game's rules by itself: without a screen or a clock, thousands of steps a second. A game derives
// its own player, which does in act() what a child would do; the same seed of stage::Random gives the same
// play.
class GamePlayer : public stage::Object {
 public:
  struct Report {
    std::string event;
    stage::Value body;
    int step;
  };

  // Builds the game and notes these events of it.
  GamePlayer(const stage::Ref<arcade::QMGameManager>& game, const std::vector<const char*>& events);

  void play(int steps);
  // False when the event has not come within so many steps.
  bool playUntil(std::string_view event, int mostSteps);

  int step() const { return step_; }
  const std::vector<Report>& reports() const { return reports_; }
  int count(std::string_view event) const;
  // The latest value that the game has told its HUD; none for an unknown key.
  stage::Value value(std::string_view key) const { return values_.get(key); }

 protected:
  ~GamePlayer() override;

  // Before each step.
  virtual void act() {}

  // A press of one of the game's own buttons.
  void sendUIEvent(const char* key, const stage::Value& body = {});
  template <class Manager = arcade::QMGameManager>
  Manager& game() const {
    return dynamic_cast<Manager&>(*game_);
  }

 private:
  void listen(const char* event);

  stage::Ref<arcade::QMGameManager> game_;
  int step_ = 0;
  std::vector<Report> reports_;
  stage::Value values_ = stage::Value::record();
};

}  // namespace players
