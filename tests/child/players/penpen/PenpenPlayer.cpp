/*
 * Steers the penguin by a Hand, which act() asks once in each step that play() runs.
 */
#include "child/players/penpen/PenpenPlayer.h"

namespace players {

namespace {

constexpr int LONGEST_LEVEL = 2000;

}  // namespace

PenpenPlayer::PenpenPlayer()
    : GamePlayer(stage::make<Game>(stage::make<arcade::QMGameRipper>()),
                 {Game::RESET_CAMERA, Game::RAN_OUT_OF_LIVES, Game::LEVEL_COMPLETE, Game::GAME_COMPLETE,
                  Game::SAVE_GAME_COMPLETE_ACCOMPLISHMENTS}) {}

void PenpenPlayer::fly(int frames, const Hand& hand) {
  hand_ = hand;
  play(frames);
  // Without a hand act() presses nothing, and the caller's lambda is not kept beyond its life.
  hand_ = nullptr;
}

void PenpenPlayer::fly(const std::vector<bool>& presses) {
  auto press = presses.begin();
  fly(static_cast<int>(presses.size()), [&](const penpen::PenpenFlight&) { return *press++; });
}

bool PenpenPlayer::flyUntil(std::string_view event, const Hand& hand) {
  // Only a new report counts, so the same event from an earlier level doesn't end the flight.
  const int before = count(event);
  for (int i = 0; i < LONGEST_LEVEL && count(event) == before; ++i) fly(1, hand);
  return count(event) > before;
}

}  // namespace players
