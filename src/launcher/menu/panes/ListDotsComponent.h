#pragma once

#include "common/widgets/menus/AAGestureMenu.h"
#include "launcher/menu/tiles/PaginationComponent.h"

namespace launcher {

// Three page dots that follow a list.
class ListDotsComponent : public PaginationComponent {
 public:
  ListDotsComponent(common::SpriteRipper* spriteRipper, const stage::Ref<common::AAGestureMenu>& list);

  void animateMe() override;

 private:
  stage::Ref<common::AAGestureMenu> list_;
  int frames_ = 0;
};

}  // namespace launcher
