/*
 * Moves the word by its direction, scaled to the screen, before stayInArea() deals with the new
 * place.
 */
#include "spelling/games/DriftingWordComponent.h"

namespace spelling {

void DriftingWordComponent::moveLoop() {
  setPlace(x() + direction.x * scaleAmount(), y() + direction.y * scaleAmount());
  stayInArea();
}

}  // namespace spelling
