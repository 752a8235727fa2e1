#include "stage/library/Clip.h"

#include "stage/display/Frames.h"
#include "stage/display/Snapshot.h"

namespace stage {
namespace {

class ClipTest : public testing::Test {
 protected:
  ~ClipTest() override { Graveyard::empty(); }

  static Ref<Clip> clip(const std::string& root, const std::string& drawing) {
    const std::string svg = "<svg xmlns=\"http://www.w3.org/2000/svg\" " + root + ">" + drawing + "</svg>";
    return make<Clip>(make<ClipDocument>(svg));
  }

  // The colour of the clip's point in a frame, without its alpha; 0 where nothing is drawn.
  static std::uint32_t colourAt(Clip& clip, int frame, int x, int y) {
    clip.goToFrame(frame);
    auto buffer = make<PixelBuffer>(100, 100);
    drawInto(*buffer, clip);
    return buffer->pixel(x, y) & 0xFFFFFF;
  }

  Frames frames;
};

constexpr std::uint32_t RED = 0xFF0000, NONE = 0;
const std::string BLOCK = "<rect width='20' height='20' fill='#F00'/></g>";

TEST_F(ClipTest, GroupsStandOnlyInTheirFramesAlsoOnTheWayBack) {
  auto shown = clip("viewBox='0 0 100 100' data-frames='4'", "<g data-show='1 3-4'>" + BLOCK);
  for (const int frame : {1, 2, 3, 2, 4, 1})
    EXPECT_EQ(colourAt(*shown, frame, 10, 10), frame == 2 ? NONE : RED) << frame;
}

TEST_F(ClipTest, KeysMoveTurnAndGrowGroupsInStraightLines) {
  auto moved = clip("viewBox='0 0 100 100' data-frames='5'",
                    "<g data-keys='1 translate(0 0); 5 translate(80 40)'>" + BLOCK);
  EXPECT_EQ(colourAt(*moved, 3, 50, 30), RED);
  EXPECT_EQ(colourAt(*moved, 3, 30, 30), NONE);

  auto turned = clip("viewBox='0 0 100 100' data-frames='3'",
                     "<g data-pivot='20 20' data-keys='1 rotate(0); 3 rotate(180) scale(2)'>" + BLOCK);
  EXPECT_EQ(colourAt(*turned, 3, 55, 55), RED);
  EXPECT_EQ(colourAt(*turned, 3, 10, 10), NONE);

  auto nested = clip("viewBox='0 0 100 100' data-frames='2'",
                     "<g data-keys='2 translate(30 0)'><g data-keys='2 translate(0 50)'>" + BLOCK + "</g>");
  EXPECT_EQ(colourAt(*nested, 2, 40, 60), RED);
}

TEST_F(ClipTest, TheViewBoxIsTheBoundsOfEveryFrameAndTellsTheOrigin) {
  auto bird = clip("viewBox='-24 -10 248 160' data-frames='12' data-labels='idle@1 cheer@7' width='5mm'",
                   "<g data-keys='12 translate(500 0)'>" + BLOCK);
  for (const int frame : {1, 12}) {
    bird->goToFrame(frame);
    EXPECT_EQ(bird->localBounds(), (Rectangle{-24, -10, 248, 160}));
  }
  EXPECT_EQ(bird->frameCount(), 12);
  ASSERT_EQ(bird->labels().size(), 2u);
  EXPECT_EQ(bird->labels()[1].name, "cheer");
  EXPECT_EQ(bird->labels()[1].frame, 7);
}

TEST_F(ClipTest, WhatIsNoClipIsRefusedWithAReason) {
  const std::string root = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9' data-frames='3'>";
  std::string deep, many = "<defs><g id='a0'><path/></g>";
  std::string lines;
  for (int i = 0; i < 10; ++i) lines += "<path d='M0 0h9999v9999H0z' stroke='red'/>";
  for (int i = 0; i < 50; ++i) deep = "<g>" + deep + "</g>";
  for (int i = 1; i < 20; ++i) {
    const std::string use = "<use href='#a" + std::to_string(i - 1) + "'/>";
    many += "<g id='a" + std::to_string(i) + "'>" + use + use + use + use + "</g>";
  }
  const std::pair<std::string, std::string> cases[] = {
      {"", "no XML"},
      {"<svg", "no XML"},
      {"<html/>", "no SVG"},
      {"<svg/>", "viewBox"},
      {"<svg viewBox='0 0 9999 5'/>", "viewBox"},
      {"<svg viewBox='0 0 9 9' data-frames='100000'/>", "data-frames"},
      {"<svg viewBox='0 0 9 9' data-labels='late@2'/>", "late@2"},
      {root + "<g data-show='4'/></svg>", "no frame"},
      {root + "<g data-keys='1 fly(3)'/></svg>", "fly"},
      {root + "<g data-keys='1 rotate(NaN)'/></svg>", "NaN"},
      {root + "<path data-show='1'/></svg>", "only groups"},
      {root + "<image href='#a'/></svg>", "image"},
      {root + "<use href='file:///etc/passwd'/></svg>", "leaves the document"},
      {root + "<g id='a'><use href='#a'/></g></svg>", "uses itself"},
      {root + many + "</defs><use href='#a19'/></svg>", "too many"},
      {root + deep + "</svg>", "too deep"},
      {root + "<text font-size='271e9'>Tasks</text></svg>", "271e9"},
      {root + "<text style='font-size:200em'>Tasks</text></svg>", "\"em\""},
      {root + "<g transform='scale(99)'><g data-keys='1 scale(99)'/></g></svg>", "too much enlarged"},
      {root + "<path d='M0 0l9 9999' stroke-dasharray='.001'/></svg>", "dashes"},
      {root + "<g stroke-dasharray='1'>" + lines + "</g></svg>", "too many"},
      {root + "<path d='M0 0l9 1e30'/></svg>", "too large"}};
  for (const auto& [text, reason] : cases) {
    try {
      make<ClipDocument>(text);
      ADD_FAILURE() << "taken: " << text.substr(0, 80);
    } catch (const std::runtime_error& error) {
      EXPECT_THAT(error.what(), testing::HasSubstr(reason));
    }
  }
}

}  // namespace
}  // namespace stage
