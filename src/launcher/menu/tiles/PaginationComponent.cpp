/*
 * Makes a row of dots and marks the one nearest to the position of the row of tiles.
 */
#include "launcher/menu/tiles/PaginationComponent.h"

#include <cmath>

namespace launcher {

namespace {

// In design units
constexpr double SPACING = 30;
enum Frame { IDLE, CURRENT };

}  // namespace

void PaginationComponent::setupPaginationComponent(common::SpriteRipper* spriteRipper, int numPaginations) {
  for (int i = 0; i < numPaginations; ++i) {
    const auto dot = stage::make<common::AnimatedSpriteComponent>();
    dot->setupAnimatedSpriteComponent(spriteRipper, PAGINATION_GRAPHIC_NAME,
                                      stage::Point{SPACING * scaleAmount() * i, 0});
    addComponent(dot);
    paginationAr_.push_back(dot);
  }
}

void PaginationComponent::setPercentage(double fraction) {
  // Rounds to the nearest dot: with five dots, 0.4 gives 1.6 + 0.5, so dot 2. The size becomes a
  // double before 1 is taken off, because an unsigned 0 would wrap around; without dots the loop
  // just doesn't run.
  const int current = static_cast<int>(std::floor(fraction * (double(paginationAr_.size()) - 1) + 0.5));
  for (int i = 0; i < static_cast<int>(paginationAr_.size()); ++i)
    paginationAr_[i]->overrideCurAnimFrame(i == current ? CURRENT : IDLE);
}

}  // namespace launcher
