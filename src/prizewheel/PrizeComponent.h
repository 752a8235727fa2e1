#pragma once

#include "common/widgets/QMComponent.h"
#include "prizewheel/Prize.h"

namespace prizewheel {

// What the student has won, on the board beside the wheel. Its origin is the board's middle.
class PrizeComponent : public common::QMComponent {
 public:
  void setupMe(common::SpriteRipper* spriteRipper, const Prize& prize);

 private:
  void createLine(const std::string& text, double y, double fontSize, std::uint32_t colour = 0);
  void popUp();
};

}  // namespace prizewheel
