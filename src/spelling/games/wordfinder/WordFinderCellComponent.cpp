#include "spelling/games/wordfinder/WordFinderCellComponent.h"

#include "spelling/games/CentredText.h"

namespace spelling {

namespace {

// Of the cell, so that the tail of a "p" stays clear of an "h" below it.
constexpr double LETTER_SIZE = 0.9;

}  // namespace

void WordFinderCellComponent::setupCellComponent(const std::string& letter, int place, double unscaledSize) {
  letter_ = letter;
  place_ = place;
  setName("WordFinderCell" + std::to_string(place));
  const double size = unscaledSize * scaleAmount();
  graphics().fillRectangle({0, 0, size, size}, 0, 0);
  centreText(*createText(letter, 0, 0, {.fontSize = LETTER_SIZE * unscaledSize}), {0, 0, size, size});
  setChildrenTakeInput(false);
  setHandCursor(true);
}

}  // namespace spelling
