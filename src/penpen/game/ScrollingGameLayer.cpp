#include "penpen/game/ScrollingGameLayer.h"

#include "arcade/game/QMGameManager.h"

namespace penpen {

namespace {

void putBehind(arcade::QMGameEntity& picture, const arcade::QMGameEntity& other) {
  picture.setX(other.x() + other.width());
}

void leapfrog(arcade::QMGameEntity& picture, const arcade::QMGameEntity& other, double leftEdge) {
  if (picture.x() + picture.width() <= leftEdge) putBehind(picture, other);
}

}  // namespace

void ScrollingGameLayer::addSprite(const std::string& spriteKey, double yPos) {
  const auto add = [&] { return arcade::QMGameManager::addToLayer(*this, spriteKey, 0, yPos); };
  const arcade::ScrollingBackgroundPairObject pair{add(), add()};
  putBehind(*pair.bg1, *pair.bg2);
  backgroundPairs_.push_back(pair);
}

void ScrollingGameLayer::update(double killX) {
  const double leftEdge = killX * xRatio();
  for (const auto& [bg1, bg2] : backgroundPairs_) {
    leapfrog(*bg1, *bg2, leftEdge);
    leapfrog(*bg2, *bg1, leftEdge);
  }
}

void ScrollingGameLayer::reset() {
  for (const auto& [bg1, bg2] : backgroundPairs_) {
    bg1->setX(0);
    putBehind(*bg2, *bg1);
  }
}

void ScrollingGameLayer::markAllEntitiesForDeletion() {
  QMGameLayer::markAllEntitiesForDeletion();
  backgroundPairs_.clear();
}

}  // namespace penpen
