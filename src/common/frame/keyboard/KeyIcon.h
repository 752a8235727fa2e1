#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace common {

// Puts a picture of the button's ripper in the middle of a key.
inline void addKeyIcon(ButtonComponent& key, std::string_view frameName) {
  const auto icon = stage::make<StaticSpriteComponent>();
  icon->setupStaticSpriteComponent(key.spriteRipper(), frameName);
  icon->setPlace((key.skinWidth() - icon->skinWidth()) / 2, (key.skinHeight() - icon->skinHeight()) / 2);
  key.addChild(icon);
}

}  // namespace common
