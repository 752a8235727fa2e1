#pragma once

#include "gallery/Page.h"

namespace gallery {

// The vector layer: fills, lines and outlines, upright and turned, solid and half seen through.
class ShapesPage : public Page {
 protected:
  void created() override {
    for (int i = 0; i < 3; ++i) {
      auto group = stage::make<stage::Container>();
      draw(group->graphics());
      group->setPlace(60 + 420 * i, 90 + 60 * i);
      group->setRotation(12 * i);
      group->setOpacity(i == 2 ? 0.5 : 1);
      addChild(group);
    }
    for (int i = 0; i < 24; ++i) {
      const double angle = i * 0.2617993878;
      const stage::Point middle{200, 560};
      graphics().line(middle, {middle.x + 110 * std::cos(angle), middle.y + 110 * std::sin(angle)},
                      0.5 + i * 0.15, 0x304050);
    }
  }

 private:
  static void draw(stage::Graphics& graphics) {
    using stage::ConvexShape;
    graphics.fillRectangle({0, 0, 150, 80}, 0x4FA9D8);
    graphics.fillRounded({170, 0, 150, 80}, 40, 40, 0xF0B840);
    graphics.fillRounded({0, 100, 150, 40}, 40, 40, 0x70B850);
    graphics.fillCircle({245, 140}, 45, 0xD85050, 0.6);
    graphics.outline(ConvexShape::rectangle({0.5, 160.5, 149, 79}), 1, 0x203050);
    graphics.outline(ConvexShape::rounded({170, 200, 150, 50}, 50, 50), 5, 0x203050, 0.5);
    graphics.line({0, 270}, {320, 270}, 2, 0x203050);
  }
};

}  // namespace gallery
