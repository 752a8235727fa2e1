#include "sheepbounce/play/SheepInputState.h"

namespace sheepbounce {

void SheepInputState::execute(const std::vector<arcade::QMInputEntry>& entries) {
  QMInputState::execute(entries);
  auto* game = gameManager<SheepBounceGameManager>();
  // A tap may begin and end between two frames: the bar stays for the step in which it was released.
  if (std::exchange(wasReleased_, isMouseReleased())) game->onMouseUp();
  const bool wasHeld = std::exchange(isHeld_, isMouseDown());

  if (mouseWasClicked() && !wasHeld)
    game->tapWithUserBit(getMouseUp()->x, getMouseUp()->y);
  else if (isHeld_ && !wasHeld)
    game->tapWithUserBit(getMouseDown()->x, getMouseDown()->y);
  else if (const auto place = getMouseMove())
    game->updateUserBit(place->x, place->y);
}

}  // namespace sheepbounce
