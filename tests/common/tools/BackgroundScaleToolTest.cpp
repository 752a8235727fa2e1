/*
 * Checks that a background cut from a wider canvas shows its middle, at full or half resolution.
 */
#include "common/SpriteTest.h"
#include "common/records/device/BackgroundScaleTool.h"

namespace common {
namespace {

class BackgroundScaleToolTest : public SpriteTest {};

TEST_F(BackgroundScaleToolTest, TheStageShowsTheMiddleOfTheCanvas) {
  // The picture is blue up to x 200; the rest is see-through.
  const auto canvas = art("Canvas", 1, "", "0 0 1280 768");
  // Of the 1280 pixels, 128 go on each side, so canvas x 200 lands on 72 and pixel 71 is the last
  // blue one.
  const auto picture = BackgroundScaleTool::createBackground(canvas, 1024, 768, 1280, 768);
  EXPECT_EQ(picture->width(), 1024);
  EXPECT_EQ(picture->buffer()->pixel(71, 10), 0xFF000001);
  EXPECT_EQ(picture->buffer()->pixel(72, 10), 0xFFFFFFFF);

  // The last argument halves the buffer but not the shown width.
  const auto small = BackgroundScaleTool::createBackground(canvas, 1024, 768, 1280, 768, true);
  EXPECT_EQ(small->buffer()->width(), 512);
  EXPECT_EQ(small->width(), 1024);
  EXPECT_FALSE(BackgroundScaleTool::createBackground(nullptr, 1024, 768, 1280, 768));
}

}  // namespace
}  // namespace common
