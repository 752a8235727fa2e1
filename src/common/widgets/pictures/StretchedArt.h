#pragma once

#include "common/widgets/pictures/SpriteRipper.h"

namespace common {

// Art that takes the size of what stands on it. Each size is ripped once for each screen, under a name of its
// own, which these give. Sizes are in design units.
struct StretchedArt {
  // One frame.
  static std::string ripSprite(SpriteRipper* ripper, const std::string& className, double width,
                               double height);
  // The picture behind an input text, and the one while it is typed into.
  static std::string ripInputBacking(SpriteRipper* ripper, const std::string& className,
                                     const std::string& focusClassName, double width, double height);
  // The states of a button.
  static std::string ripButton(SpriteRipper* ripper, const std::string& className, double width,
                               double height);
};

}  // namespace common
