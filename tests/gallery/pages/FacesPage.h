#pragma once

#include "gallery/Page.h"

namespace gallery {

// A line in every registered face, with its box, and the same word at many sizes.
class FacesPage : public Page {
 protected:
  void created() override {
    double y = 50;
    for (const std::string& name : stage::Fonts::instance().names(stage::Fonts::Use::RICH)) {
      write(name, {30, y}, 14);
      auto line = stage::make<stage::TextLine>("Zoë’s quick fox jumps – “naïve” 1234",
                                               stage::TextFormat{name, 28, 0x203050});
      line->setPlace(230, y);
      const stage::Rectangle box = line->localBounds();
      graphics().fillRectangle({230, y + box.y, box.width, box.height}, 0xE2E8F0);
      addChild(line);
      y += 42;
    }
    y = 40;
    for (const double size : {10, 14, 20, 30, 44, 64, 92}) {
      write("Spelling", {880, y + size}, size, 0xB03060);
      y += size * 1.3;
    }
  }
};

}  // namespace gallery
