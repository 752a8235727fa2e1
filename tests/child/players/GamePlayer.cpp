/*
 * Drives a game step by step and keeps what it tells. The listeners fill reports_ and values_
 * while the game runs, and the counting methods only read them.
 */
#include "child/players/GamePlayer.h"

namespace players {

using arcade::QMGameManager;

GamePlayer::GamePlayer(const stage::Ref<QMGameManager>& game, const std::vector<const char*>& events)
    : game_(game) {
  for (const char* event : events) listen(event);
  game_->addEventListener(QMGameManager::UPDATE_HUD,
                          {this, [this](stage::Event& event) {
                             // Values are merged: a key that this event doesn't mention keeps its
                             // earlier value.
                             const auto& told = dynamic_cast<common::CustomEvent&>(event).eventBody();
                             for (const auto& [key, value] : told.members()) values_.set(key, value);
                           }});
  // The listeners are added before this, so that nothing sent during setup is missed; such reports
  // bear step 0.
  game_->setup();
  game_->handleHUDMediatorRegistered();
}

GamePlayer::~GamePlayer() { game_->dispose(); }

void GamePlayer::listen(const char* event) {
  game_->addEventListener(event, {this, [this](stage::Event& event) {
                                    const auto& told = dynamic_cast<common::CustomEvent&>(event);
                                    reports_.push_back({told.type(), told.eventBody(), step_});
                                  }});
}

void GamePlayer::play(int steps) {
  // Asked before each step, since a step may dispose of the game.
  for (int i = 0; i < steps && !game_->isDisposed(); ++i) {
    ++step_;
    act();
    game_->onUpdateGameManager();
  }
}

bool GamePlayer::playUntil(std::string_view event, int mostSteps) {
  // Counts all reports so far, so an event that came earlier ends this at once, without a step.
  for (int i = 0; i < mostSteps && count(event) == 0; ++i) play(1);
  return count(event) > 0;
}

int GamePlayer::count(std::string_view event) const {
  return static_cast<int>(std::count_if(reports_.begin(), reports_.end(),
                                        [&](const Report& report) { return report.event == event; }));
}

void GamePlayer::sendUIEvent(const char* key, const stage::Value& body) {
  game_->receiveUIEvent(stage::Record{{"key", key}, {"body", body}});
}

}  // namespace players
