#pragma once

#include "common/widgets/QMComponent.h"
#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace shop {

// The backing of a price, the balance or the item panel: a clip that is as wide as what stands on it needs.
// It shows one of its frames.
class ShopBacking : public common::AnimatedSpriteComponent {
 public:
  // Each width is drawn once.
  void setupShopBacking(common::SpriteRipper* spriteRipper, const char* libraryClass, const std::string& name,
                        double widthFactor);
};

}  // namespace shop
