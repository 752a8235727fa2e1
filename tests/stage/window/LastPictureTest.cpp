#include <SDL.h>

#include "child/driver/Difference.h"
#include "stage/Runtime.h"
#include "stage/display/Bitmap.h"

namespace stage {
namespace {

// So large that several threads draw it, and wider than the stage, which stands in its middle.
constexpr int WIDTH = 1200;
constexpr int HEIGHT = 600;

// Something still, something that moves, and something still over both, each with a page of its own.
class LastPictureTest : public testing::TestWithParam<const char*> {
 protected:
  LastPictureTest() {
    for (const Ref<Bitmap>& each : {sky, ball, pane}) runtime.stage().addChild(each);
    pane->setPlace(50, 40);
    pane->setOpacity(0.5);
    runtime.pass(Loop::STEP);
  }

  ~LastPictureTest() override { SDL_ResetHint(SDL_HINT_RENDER_DRIVER); }

  static StartOptions hiddenWindow() {
    SDL_SetHint(SDL_HINT_RENDER_DRIVER, GetParam());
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

TEST_P(LastPictureTest, MotionBetweenStillThingsShowsAsIfAllWereDrawn) {
  moveFor(30);
  ball->setX(ball->x() + 3);
  expectAllIsShown("while it moves");
}

TEST_P(LastPictureTest, TurnedAndScaledThingsLeaveNoTrace) {
  ball->setRotation(30);
  ball->setScale(1.7);
  moveFor(30);
  ball->setRotation(75);
  expectAllIsShown("when it has turned");
}

TEST_P(LastPictureTest, ManyMayComeAndGoAtOnce) {
  std::vector<Ref<Bitmap>> many;
  for (int i = 0; i < 40; ++i) {
    many.push_back(filled(20, 20, 0xC0204060 + i * 4));
    many.back()->setPlace(i % 8 * 45, i / 8 * 50);
    runtime.stage().addChildAt(many.back(), 1);
  }
  expectAllIsShown("when they have come");
  for (const auto& each : many) runtime.stage().removeChild(each);
  expectAllIsShown("when they have gone");
}

TEST_P(LastPictureTest, WhatWasStillMayChange) {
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
      {"two change places", [this] { runtime.stage().swapChildren(ball, pane); }},
      {"one goes", [this] { runtime.stage().removeChild(sky); }},
      {"all that moved is gone", [this] { runtime.stage().removeChild(ball); }},
  };
  for (const auto& [what, change] : changes) {
    moveFor(20);
    change();
    expectAllIsShown(what);
  }
}

// As a graphics card draws it, which the system replaces here, and as it is drawn without one.
INSTANTIATE_TEST_SUITE_P(Drawn, LastPictureTest, testing::Values("opengl", "software"),
                         [](const auto& driver) { return std::string(driver.param); });

}  // namespace
}  // namespace stage
