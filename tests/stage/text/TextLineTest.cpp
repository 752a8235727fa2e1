/*
 * Checks the measures of a line of text and the pixels it leaves in a buffer. The fixture
 * registers two font files, and the tests compare widths, count inked pixels or find the middle of
 * the ink. The last test builds its own folder of fonts to see how faces are found before they are
 * registered.
 */
#include "stage/text/TextLine.h"

#include <filesystem>
#include <fstream>

#include "stage/display/Snapshot.h"

namespace stage {
namespace {

// Both files must be installed on the machine at these places.
const std::string ANDIKA = "/usr/share/fonts/truetype/andika/Andika-Bold.ttf";
const std::string DOSIS = "/usr/share/fonts/opentype/dosis/Dosis-ExtraBold.otf";

class TextLineTest : public testing::Test {
 protected:
  TextLineTest() {
    fonts.add(Fonts::Use::RICH, "house", ANDIKA, true);
    fonts.add(Fonts::Use::RICH, "soft", DOSIS);
  }
  // Lets go of dead objects while the fonts still exist, since members are destroyed after this
  // body.
  ~TextLineTest() override { Graveyard::empty(); }

  static int inked(const TextLine& line) {
    auto buffer = make<PixelBuffer>(400, 60);
    drawInto(*buffer, line, {1, 0, 0, 1, 5, 40});
    int count = 0;
    for (int i = 0; i < 400 * 60; ++i) count += buffer->pixels()[i] != 0;
    return count;
  }

  Fonts fonts;
};

TEST_F(TextLineTest, TheBoxFollowsSizeAndAdvancesNeverTheInk) {
  auto empty = make<TextLine>("", TextFormat{"house", 40});
  auto a = make<TextLine>("a", TextFormat{"house", 40});
  auto two = make<TextLine>("aa", TextFormat{"house", 40});
  auto soft = make<TextLine>("j", TextFormat{"soft", 40});
  EXPECT_EQ(empty->width(), 0);
  // Widths are not rounded to whole pixels, or two letters could differ from twice one.
  EXPECT_NEAR(two->width(), 2 * a->width(), 1e-9);
  for (auto* line : {a.get(), soft.get()}) {
    // At size 40 the box is 1.2 * 40 high and starts 0.95 * 40 above the line. A letter with a
    // tail in another font gets the same box.
    EXPECT_DOUBLE_EQ(line->localBounds().height, 48);
    EXPECT_DOUBLE_EQ(line->localBounds().y, -38);
  }
  EXPECT_NEAR(TextLine::widthOf("fi", TextFormat{"house", 10}) * 4,
              TextLine::widthOf("fi", TextFormat{"house", 40}), 1e-9);
}

TEST_F(TextLineTest, AnyCharacterAndAnyNameIsDrawn) {
  EXPECT_GT(inked(*make<TextLine>("caf\u00e9 \u201cx\u201d", TextFormat{"soft", 30})), 200);
  EXPECT_GT(inked(*make<TextLine>("unknown name", TextFormat{"nobody", 30})), 200);
  EXPECT_EQ(inked(*make<TextLine>("\t\r\n", TextFormat{"house", 30})), 0);
  // The name is registered for the other use, and a lookup does not cross over, so nothing is
  // drawn.
  EXPECT_EQ(inked(*make<TextLine>("unknown", TextFormat{.font = "house", .use = Fonts::Use::CLASSIC})), 0);
  // A byte that is not valid UTF-8 must not cost the rest of the text.
  EXPECT_GT(inked(*make<TextLine>("\xff broken", TextFormat{"house", 30})), 200);
}

TEST_F(TextLineTest, ALetterStandsWhereItBelongsWithinItsPixel) {
  // The mean column of the ink, weighted by the alpha in the top byte. It moves by fractions of a
  // pixel even though the pixels themselves do not.
  const auto middle = [](double x) {
    auto buffer = make<PixelBuffer>(20, 20);
    drawInto(*buffer, *make<TextLine>("l", TextFormat{"house", 11}), {1, 0, 0, 1, x, 15});
    double ink = 0;
    double moment = 0;
    for (int i = 0; i < 20 * 20; ++i) {
      ink += buffer->pixels()[i] >> 24;
      moment += (buffer->pixels()[i] >> 24) * (i % 20);
    }
    return moment / ink;
  };
  // Rounding to whole pixels would miss by 0.25 or more at the fractional places, beyond the
  // margin of 0.2.
  for (double x : {-0.75, 0.25, 0.5, 0.75, 1.0, 7.5}) EXPECT_NEAR(middle(4 + x) - middle(4), x, 0.2) << x;
}

TEST_F(TextLineTest, WhatIsDrawnFlatLeavesTheFontWhole) {
  const auto line = make<TextLine>("otter", TextFormat{"house", 30});
  const int before = inked(*line);
  EXPECT_GT(before, 200);
  auto buffer = make<PixelBuffer>(400, 60);
  // Flat but for the last digits.
  for (int i = 1; i < 40; ++i) {
    // The scale flattens the text to a line, and rounding in the last turn leaves a matrix that is
    // almost, but not exactly, without area.
    Matrix matrix;
    matrix.rotate(0.7);
    matrix.scale(1, 0);
    matrix.rotate(i);
    drawInto(*buffer, *line, matrix);
  }
  // The same font is used again, so any lasting damage from the flat drawings would change the
  // count.
  EXPECT_EQ(inked(*line), before);
}

TEST_F(TextLineTest, AFileThatIsNoFontIsRefused) {
  EXPECT_THROW(fonts.add(Fonts::Use::RICH, "x", "packages.txt"), std::runtime_error);
  EXPECT_THROW(fonts.add(Fonts::Use::RICH, "x", "/nowhere.ttf"), std::runtime_error);
}

TEST(FontsTest, FacesOfTheDataFolderStandInUntilTheyAreRegistered) {
  // The process number keeps test runs at the same time out of each other's folder.
  const auto folder = std::filesystem::path(testing::TempDir()) / ("fonts-test-" + std::to_string(getpid()));
  std::filesystem::create_directories(folder);
  std::filesystem::create_symlink(ANDIKA, folder / "a.ttf");
  std::filesystem::create_symlink(DOSIS, folder / "d.otf");
  std::ofstream(folder / "fonts.tsv")
      << "name weight posture file\nhouse bold normal a.ttf\nsoft normal normal d.otf\n";
  Fonts fonts(folder);
  const auto* soft = fonts.find(Fonts::Use::RICH, "soft", false, false).file;
  // The folder has this face in bold alone, and it is found although bold is not asked for.
  const auto* house = fonts.find(Fonts::Use::RICH, "house", false, false).file;
  EXPECT_NE(soft, house);
  // An unknown name falls back to a face of the folder as well.
  EXPECT_EQ(fonts.find(Fonts::Use::RICH, "nobody", false, false).file, house);
  EXPECT_TRUE(fonts.names(Fonts::Use::RICH).empty());
  // Without a path, the name is looked up among the faces of the folder.
  fonts.add(Fonts::Use::RICH, "soft");
  EXPECT_THAT(fonts.names(Fonts::Use::RICH), testing::ElementsAre("soft"));
  EXPECT_EQ(fonts.find(Fonts::Use::RICH, "soft", false, false).file, soft);
  // This removes the links, not the installed fonts they point to.
  std::filesystem::remove_all(folder);
}

}  // namespace
}  // namespace stage
