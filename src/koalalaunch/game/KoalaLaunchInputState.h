/*
 * Turns mouse input into sling calls: a press may grab, a move pulls and a release lets go, in
 * that order even when one batch holds all three.
 */
#pragma once

#include "arcade/game/QMInputState.h"
#include "koalalaunch/game/KoalaLaunchGameManager.h"

namespace koalalaunch {

// Pulls the sling with the pointer.
class KoalaLaunchInputState : public arcade::QMInputState {
 public:
  explicit KoalaLaunchInputState(const stage::Ref<KoalaLaunchGameManager>& manager) : QMInputState(manager) {}

  void execute(const std::vector<arcade::QMInputEntry>& entries) override {
    // The queries below take no entries, so the base gets this batch first.
    QMInputState::execute(entries);
    auto* game = gameManager<KoalaLaunchGameManager>();
    if (const auto place = getMouseDown()) game->startLaunch(place->x, place->y);
    if (const auto place = getMouseMove()) game->dragLaunch(place->x, place->y);
    if (isMouseReleased()) game->attemptLaunch();
  }
};

}  // namespace koalalaunch
