#include "launcher/menu/panes/ListDotsComponent.h"

namespace launcher {

namespace {

constexpr int DOTS = 3;
// From one look at the list to the next.
constexpr int FRAMES = 30;

}  // namespace

ListDotsComponent::ListDotsComponent(common::SpriteRipper* spriteRipper,
                                     const stage::Ref<common::AAGestureMenu>& list)
    : list_(list) {
  isAnimated = true;
  setupPaginationComponent(spriteRipper, DOTS);
}

void ListDotsComponent::animateMe() {
  if (frames_++ % FRAMES == 0) setPercentage(list_->progress());
}

}  // namespace launcher
