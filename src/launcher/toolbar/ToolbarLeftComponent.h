#pragma once

#include "common/widgets/QMComponent.h"

namespace launcher {

// The left side of the main toolbar: the back button and the student's name.
class ToolbarLeftComponent : public common::QMComponent {
 public:
  void setupMe(common::SpriteRipper* spriteRipper);
};

}  // namespace launcher
