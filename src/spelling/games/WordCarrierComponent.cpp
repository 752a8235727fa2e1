#include "spelling/games/WordCarrierComponent.h"

#include <cmath>
#include <limits>

#include "common/widgets/boxes/QMAlignment.h"

namespace spelling {

namespace {

// Of the picture's height
constexpr double LABEL_RAISE = 0.3;

}  // namespace

void WordCarrierComponent::setWord(const std::string& word, int fontSize, double unscaledMaxWidth) {
  setName(word);
  label_ = createText(word, 0, 0,
                      {.fontSize = fontSize,
                       .maxWidth = unscaledMaxWidth,
                       .alignment = common::QMAlignment::ALIGN_CENTRE_HORIZONTAL});
  const stage::Point middle = placeOfWord();
  label_->setPlace(middle.x - label_->width() / 2, middle.y - label_->height() / 2);
  setChildrenTakeInput(false);
}

stage::Point WordCarrierComponent::placeOfWord() const {
  return {skinWidth() / 2.0, skinHeight() * (0.5 - LABEL_RAISE)};
}

double WordCarrierComponent::distanceTo(const stage::Point& point) const {
  if (!visible() || !boxContains(point)) return std::numeric_limits<double>::infinity();
  if (showsAnythingAt(point)) return 0;
  const stage::Point middle = toStage(placeOfWord());
  return std::hypot(middle.x - point.x, middle.y - point.y);
}

void WordCarrierComponent::right() {
  lockMe();
  setHandCursor(false);
}

void WordCarrierComponent::enableMe() {
  AnimatedSpriteComponent::enableMe();
  setHandCursor(!locked());
}

void WordCarrierComponent::disableMe() {
  AnimatedSpriteComponent::disableMe();
  setHandCursor(false);
}

}  // namespace spelling
