#pragma once

#include "common/widgets/pictures/SpriteComponent.h"

namespace common {

// A still picture. It takes no clicks; what lies beneath gets them.
class StaticSpriteComponent : public SpriteComponent {
 public:
  // The frame must be in the ripper.
  void setupStaticSpriteComponent(SpriteRipper* spriteRipper, std::string_view frameName,
                                  const std::optional<stage::Point>& point = {});
  void setupFrameName(std::string_view frameName);
  void updateSkin();

 private:
  std::string frameName_;
};

}  // namespace common
