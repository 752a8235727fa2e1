#include "child/driver/Difference.h"
#include "stage/Runtime.h"
#include "stage/display/Bitmap.h"

namespace stage {
namespace {

constexpr int WIDTH = 400;
constexpr int HEIGHT = 300;

// Something still, something that moves, and something still over both, each with a page of its own.
class StillLayersTest : public testing::Test {
 protected:
  StillLayersTest() {
    for (const Ref<Bitmap>& each : {sky, ball, pane}) runtime.stage().addChild(each);
    pane->setPlace(50, 40);
    pane->setOpacity(0.5);
    runtime.pass(Loop::STEP);
  }

  static StartOptions hiddenWindow() {
    StartOptions options = StartOptions::driven();
    options.display = StartOptions::Display::HIDDEN_WINDOW;
    options.screenWidth = WIDTH;
    options.screenHeight = HEIGHT;
    return options;
  }

  static Ref<Bitmap> filled(int width, int height, std::uint32_t colour) {
    return make<Bitmap>(make<PixelBuffer>(width, height, true, colour), true);
  }

  // The window shows what is painted anew from the whole tree; shades may be off by one.
  void expectAllIsShown(const char* when) {
    runtime.pass(Loop::STEP);
    const Ref<PixelBuffer> shown = runtime.shown();
    EXPECT_EQ(driver::Difference(*shown, *runtime.picture(), 2).pixels, 0) << when;
  }

  void moveFor(int frames) {
    for (int i = 0; i < frames; ++i) {
      ball->setX(ball->x() + 3);
      runtime.pass(Loop::STEP);
    }
  }

  Runtime runtime{hiddenWindow()};
  Ref<Bitmap> sky = filled(600, 300, 0xFF3080E0);
  Ref<Bitmap> ball = filled(60, 60, 0xC0F0A020);
  Ref<Bitmap> pane = filled(520, 60, 0xFF20A040);
};

TEST_F(StillLayersTest, MotionBetweenStillThingsShowsAsIfAllWereDrawn) {
  moveFor(30);
  ball->setX(ball->x() + 3);
  expectAllIsShown("while it moves");
}

// Small pictures share a page.
TEST_F(StillLayersTest, TheLowestAndTheHighestMayComeFromOnePage) {
  runtime.stage().removeChild(pane);
  runtime.stage().addChildAt(filled(60, 60, 0xFFFFFFFF), 0);
  sky->setX(30);
  moveFor(20);
  sky->setX(40);
  moveFor(20);
  expectAllIsShown("when what lies below was kept a second time");
}

TEST_F(StillLayersTest, WhatWasStillMayChange) {
  const struct {
    const char* what;
    std::function<void()> change;
  } changes[] = {
      {"the lowest moves", [this] { sky->setX(-40); }},
      {"the highest moves", [this] { pane->setY(90); }},
      {"a picture is painted over",
       [this] {
         std::fill_n(sky->buffer()->pixels(), 600 * 300, 0xFFE04060);
         sky->buffer()->changed();
       }},
      {"another one takes the same place",
       [this] { pane->setBuffer(filled(520, 60, 0xFF802080)->buffer()); }},
      {"one goes", [this] { runtime.stage().removeChild(sky); }},
      {"all that moved is gone", [this] { runtime.stage().removeChild(ball); }},
  };
  for (const auto& [what, change] : changes) {
    moveFor(20);
    change();
    expectAllIsShown(what);
  }
}

}  // namespace
}  // namespace stage
