#include <SDL.h>

#include "stage/Runtime.h"
#include "stage/display/Bitmap.h"
#include "stage/display/Snapshot.h"

namespace stage {
namespace {

StartOptions hiddenWindow() {
  StartOptions options = StartOptions::driven();
  options.display = StartOptions::Display::HIDDEN_WINDOW;
  options.screenWidth = 400;
  options.screenHeight = 300;
  return options;
}

Ref<PixelBuffer> checkered(int width, int height) {
  auto buffer = make<PixelBuffer>(width, height);
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x)
      buffer->pixels()[y * width + x] = (x / 8 + y / 8) % 2 ? 0xFF2060C0 : 0xFFF0C040;
  buffer->changed();
  return buffer;
}

struct Scene {
  const char* name;
  void (*build)(Stage& stage);
};

class WindowPainterTest : public testing::TestWithParam<std::tuple<Scene, const char*>> {};

// The two painters have one tree and must show the same; only the shades of edges may differ a little.
TEST_P(WindowPainterTest, ShowsWhatABufferShows) {
  const auto& [scene, driver] = GetParam();
  SDL_SetHint(SDL_HINT_RENDER_DRIVER, driver);
  Runtime runtime(hiddenWindow());
  Stage& stage = runtime.stage();
  scene.build(stage);
  const Ref<PixelBuffer> shown = runtime.picture();
  SDL_ResetHint(SDL_HINT_RENDER_DRIVER);
  auto wanted = make<PixelBuffer>(400, 300, false, 0xFF000000);
  drawInto(*wanted, stage);
  int wrong = 0;
  double sum = 0;
  for (int i = 0; i < 400 * 300; ++i) {
    int worst = 0;
    for (int shift = 0; shift < 24; shift += 8)
      worst = std::max(worst, std::abs(int(shown->pixels()[i] >> shift & 0xFF) -
                                       int(wanted->pixels()[i] >> shift & 0xFF)));
    wrong += worst > 64;
    sum += worst;
  }
  EXPECT_LT(wrong, 30);
  EXPECT_LT(sum / (400 * 300), 2);
}

Ref<Bitmap> at(Stage& stage, PixelBuffer* buffer, double x, double y, double degrees = 0, double scale = 1) {
  auto bitmap = make<Bitmap>(buffer, true);
  bitmap->setPlace(x, y);
  bitmap->setRotation(degrees);
  bitmap->setScale(scale);
  stage.addChild(bitmap);
  return bitmap;
}

const Scene SCENES[] = {
    {"pictures",
     [](Stage& stage) {
       const auto buffer = checkered(64, 48);
       at(stage, buffer, 10.4, 10.3);
       at(stage, buffer, 160, 20, 30);
       at(stage, buffer, 200, 20, 0, 1.7);
       at(stage, buffer, 100, 120, -12, 2.2)->setOpacity(0.5);
       at(stage, buffer, 390, 280);
       at(stage, make<PixelBuffer>(1, 1, true, 0xFF40C060), 20, 220, 8)->setScale(50);
     }},
    {"masks",
     [](Stage& stage) {
       for (int i = 0; i < 3; ++i) {
         auto picture = at(stage, checkered(90, 90), 20 + 120 * i, 40, i == 1 ? 20 : 0);
         auto mask = make<Container>();
         if (i == 0) mask->graphics().fillRounded({0, 0, 70, 50}, 30, 30, 0);
         if (i == 1) mask->graphics().fillCircle({40, 40}, 35, 0);
         if (i == 2) mask->graphics().fillRectangle({0, 0, 50, 60}, 0);
         mask->setPlace(30 + 120 * i, 50);
         mask->setRotation(i == 2 ? 25 : 0);
         stage.addChild(mask);
         picture->setMask(mask);
       }
     }},
    {"flatMask",
     [](Stage& stage) {
       auto mask = make<Container>();
       mask->graphics().fillCircle({0, 0}, 50, 0);
       mask->setPlace(200, 150);
       mask->setScaleX(3);
       mask->setScaleY(0.09);
       stage.addChild(mask);
       at(stage, checkered(300, 200), 40, 40)->setMask(mask);
     }},
    {"nested",
     [](Stage& stage) {
       auto outer = make<Container>();
       auto inner = make<Container>();
       auto outerMask = make<Container>();
       auto innerMask = make<Container>();
       outerMask->graphics().fillRounded({30, 30, 200, 150}, 60, 60, 0);
       innerMask->graphics().fillRectangle({-60, -60, 120, 120}, 0);
       innerMask->setPlace(150, 130);
       innerMask->setRotation(45);
       auto bitmap = make<Bitmap>(checkered(300, 250));
       inner->addChild(bitmap);
       outer->addChild(inner);
       for (Container* each : {outer.get(), outerMask.get(), innerMask.get()}) stage.addChild(each);
       outer->setMask(outerMask);
       inner->setMask(innerMask);
     }},
    {"shapes",
     [](Stage& stage) {
       Graphics& graphics = stage.graphics();
       graphics.fillRectangle({0, 0, 400, 300}, 0xFFFFFF);
       graphics.fillRounded({20, 20, 100, 40}, 40, 40, 0xC03030);
       graphics.outline(ConvexShape::rounded({20, 20, 100, 40}, 40, 40), 4, 0x202020);
       graphics.outline(ConvexShape::rectangle({140.5, 20.5, 60, 40}), 1, 0x202020);
       graphics.fillCircle({250, 50}, 30, 0x3060C0, 0.5);
       graphics.line({20, 100}, {200, 160}, 3, 0x008040);
       graphics.line({20, 200.5}, {200, 200.5}, 1, 0x000000);
       auto turned = make<Container>();
       turned->graphics().fillRectangle({0, 0, 80, 50}, 0xE0A020);
       turned->graphics().outline(ConvexShape::rectangle({0, 0, 80, 50}), 2, 0x802000, 0.6);
       turned->setPlace(280, 150);
       turned->setRotation(17);
       stage.addChild(turned);
     }},
    {"small", [](Stage& stage) { at(stage, checkered(1200, 900), 40, 30, 10, 0.23); }},
    {"hiddenBehindTwo",
     [](Stage& stage) {
       at(stage, checkered(64, 48), 120, 100);
       at(stage, checkered(600, 300), -450, 0);
       at(stage, checkered(600, 300), 150, 0);
       at(stage, checkered(64, 48), 120, 200, 30)->setOpacity(0.5);
     }},
    {"seenBetweenTwo",
     [](Stage& stage) {
       at(stage, checkered(64, 48), 120, 100);
       at(stage, checkered(600, 300), -460, 0);
       at(stage, checkered(600, 300), 160, 0);
     }},
    {"seenThroughTheHighest",
     [](Stage& stage) {
       at(stage, checkered(64, 48), 120, 100);
       at(stage, checkered(600, 300), 0, 0)->setOpacity(0.5);
     }},
    {"clearAround",
     [](Stage& stage) {
       const auto buffer = make<PixelBuffer>(200, 160);
       buffer->copyPixels(*checkered(64, 48), {0, 0, 64, 48}, {70, 50});
       at(stage, buffer, 0, 0);
       at(stage, buffer, 180, -20, 30);
       at(stage, buffer, 20, 60, 0, 1.7);
       at(stage, make<PixelBuffer>(100, 100), 0, 0);
     }},
    {"tiles", [](Stage& stage) { at(stage, checkered(4200, 2200), -1900, -1950, 3); }},
};

// With a graphics card, which the system replaces here, and without one.
INSTANTIATE_TEST_SUITE_P(Scenes, WindowPainterTest,
                         testing::Combine(testing::ValuesIn(SCENES), testing::Values("opengl", "software")),
                         [](const auto& test) {
                           return std::get<0>(test.param).name + std::string("_") + std::get<1>(test.param);
                         });

}  // namespace
}  // namespace stage
