#pragma once

#include <string_view>

#include "stage/display/Stage.h"
#include "stage/library/Library.h"
#include "stage/text/TextLine.h"

namespace gallery {

// One page of the gallery, 1280 x 700 pixels. It is made anew each time it is shown.
class Page : public stage::Container {
 public:
  static constexpr double WIDTH = 1280;
  static constexpr double HEIGHT = 700;

 protected:
  // Its left end and baseline stand at the point.
  stage::Ref<stage::TextLine> write(std::string_view text, stage::Point at, double size = 18,
                                    std::uint32_t colour = 0x404858);
  // A clip of the art on its frame, with its upper left corner at the point; none when the art has no such
  // class.
  stage::Ref<stage::Clip> place(std::string_view name, stage::Point at, int frame = 1, double scale = 1);
};

}  // namespace gallery
