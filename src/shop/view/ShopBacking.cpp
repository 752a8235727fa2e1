#include "shop/view/ShopBacking.h"

namespace shop {

void ShopBacking::setupShopBacking(common::SpriteRipper* spriteRipper, const char* libraryClass,
                                   const std::string& name, double widthFactor) {
  const std::string key = name + "|rescaleAmount(" + stage::numberText(widthFactor) + ")";
  spriteRipper->ripMovieClip(art(libraryClass), key, widthFactor, 1, false);
  setupAnimatedSpriteComponent(spriteRipper, key, stage::Point{0, 0});
  freezeAnim();
}

}  // namespace shop
