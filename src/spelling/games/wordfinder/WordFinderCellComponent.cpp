#include "spelling/games/wordfinder/WordFinderCellComponent.h"

#include "spelling/games/CentredText.h"

namespace spelling {

void WordFinderCellComponent::setupCellComponent(const std::string& letter, int place, double unscaledSize) {
  letter_ = letter;
  place_ = place;
  setName("WordFinderCell" + std::to_string(place));
  const double size = unscaledSize * scaleAmount();
  graphics().fillRectangle({0, 0, size, size}, 0, 0);
  centreText(*createText(letter, 0, 0, {.fontSize = unscaledSize}), {0, 0, size, size});
  setChildrenTakeInput(false);
  setHandCursor(true);
}

}  // namespace spelling
