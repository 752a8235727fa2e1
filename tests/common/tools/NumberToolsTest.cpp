/*
 * Checks the small tools for numbers, versions, flags, font sizes, dates and identifiers, mostly
 * with tables of inputs and expected results. The tests with a date or a log rely on the clock and
 * the log of the shared fixture.
 */
#include "common/Running.h"
#include "common/tools/AppVersionNumberComparer.h"
#include "common/tools/BooleanTool.h"
#include "common/tools/DateTool.h"
#include "common/tools/FontSizeTool.h"
#include "common/tools/GUIDTool.h"
#include "common/tools/MathTools.h"
#include "common/tools/NumberCommaFormatter.h"
#include "common/tools/NumberDigitFormatter.h"
#include "common/tools/NumberPlaceFormatter.h"

namespace common {
namespace {

class NumberToolsTest : public Running {};

TEST_F(NumberToolsTest, Commas) {
  // Whole numbers get no decimals and 12.5 is filled up to two, but 0.125 keeps its third. The
  // minus is no digit, so -100 gets no comma.
  const std::vector<std::pair<double, std::string>> cases = {
      {99999999, "99,999,999"}, {1000000, "1,000,000"}, {2020, "2,020"},  {999, "999"},
      {-2020.5, "-2,020.50"},   {12.5, "12.50"},        {0.125, "0.125"}, {0, "0"},
      {-100, "-100"},
  };
  for (const auto& [number, text] : cases)
    EXPECT_EQ(NumberCommaFormatter::formatNumberWithCommas(number), text);
}

TEST_F(NumberToolsTest, PlacesAndDigits) {
  std::string places;
  // Numbers ending in 11, 12 or 13 take "th", also after a hundred, while 21 and 101 go by their
  // last digit.
  for (int number : {1, 2, 3, 4, 11, 12, 13, 21, 101, 111, 112})
    places += NumberPlaceFormatter::ordinalise(number) + " ";
  EXPECT_EQ(places, "1st 2nd 3rd 4th 11th 12th 13th 21st 101st 111th 112th ");
  EXPECT_EQ(NumberDigitFormatter::formatNumberToTens(7), "07");
  EXPECT_EQ(NumberDigitFormatter::formatNumberToHundreds(42), "042");
  EXPECT_EQ(NumberDigitFormatter::formatNumberToThousands(7), "0007");
  EXPECT_EQ(NumberDigitFormatter::formatNumberToHundreds(100), "100");
}

TEST_F(NumberToolsTest, Versions) {
  struct Case {
    const char* first;
    const char* second;
    bool enough;
  };
  // Parts are compared as numbers, so 10 beats 9, and a missing part counts as 0. A part that is
  // no number must not spoil the comparison.
  for (const Case& each : {Case{"1.10", "1.9", true},
                           {"1.2", "1.2.0", true},
                           {"1.2", "1.2.1", false},
                           {"2", "10", false},
                           {"1.x.3", "1.0.2", true}})
    EXPECT_EQ(AppVersionNumberComparer::isGreaterThanOrEqualTo(each.first, each.second), each.enough)
        << each.first;
}

TEST_F(NumberToolsTest, Flags) {
  EXPECT_TRUE(BooleanTool::toBoolean("YES"));
  EXPECT_TRUE(BooleanTool::toBoolean(true));
  EXPECT_FALSE(BooleanTool::toBoolean("No"));
  EXPECT_FALSE(BooleanTool::toBoolean(stage::Value()));
  // The missing value is read as false in silence; only an unknown text is also logged.
  EXPECT_EQ(takeLog(), "");
  EXPECT_FALSE(BooleanTool::toBoolean("maybe"));
  EXPECT_NE(takeLog().find("value: maybe was not a valid string"), std::string::npos);
}

TEST_F(NumberToolsTest, FontSizes) {
  // Each entry is an upper limit and its size: 109 still gets 24, and 110 falls to the next entry.
  // Above the last limit the answer is 20, not 14.
  const std::vector<FontSizeObject> sizes = {{109, 24}, {168, 20}, {250, 16}, {660, 14}};
  EXPECT_EQ(FontSizeTool::chooseFontSize(109, sizes), 24);
  EXPECT_EQ(FontSizeTool::chooseFontSize(110, sizes), 20);
  EXPECT_EQ(FontSizeTool::chooseFontSize(661, sizes), 20);
  // Two entries with the same limit are an error, which is both reported and thrown.
  EXPECT_THROW(FontSizeTool::chooseFontSize(1, {{10, 24}, {10, 20}}), std::logic_error);
  EXPECT_EQ(reports.size(), 1u);
}

TEST_F(NumberToolsTest, RoundingAndChance) {
  // Halves go up: 12.5 / 5 is 2.5 and becomes 3, while -2.5 becomes -2.
  EXPECT_EQ(MathTools::roundToNearest(5, 12.5), 15);
  EXPECT_EQ(MathTools::roundToNearest(5, -12.5), -10);
  // Despite the name, further decimals are cut off towards zero, and NaN gives 0.
  EXPECT_EQ(MathTools::roundToTwoDecimals(0.666), 0.66);
  EXPECT_EQ(MathTools::roundToTwoDecimals(-1.239), -1.23);
  EXPECT_EQ(MathTools::roundToTwoDecimals(std::nan("")), 0);
  std::set<double> drawn;
  // Both ends can be drawn. With 1000 draws from four values, missing one is practically
  // impossible.
  for (int i = 0; i < 1000; ++i) drawn.insert(MathTools::randomNumber(-1, 2));
  EXPECT_EQ(drawn, (std::set<double>{-1, 0, 1, 2}));
}

TEST_F(NumberToolsTest, IdentifiersDiffer) {
  const std::string first = GUIDTool::create();
  EXPECT_THAT(first, testing::MatchesRegex("[0-9A-F]+-[0-9A-F]+-[0-9A-F]+-[0-9A-F]+-[0-9A-F]+"));
  EXPECT_EQ(first.size(), 36u);
  // The search from 9 skips a hyphen at 8 and finds the one that closes a group of four.
  EXPECT_EQ(first.find('-', 9), 13u);
  EXPECT_NE(GUIDTool::create(), first);
}

TEST_F(NumberToolsTest, Today) { EXPECT_EQ(DateTool::getDate(), "5 March 2026"); }

}  // namespace
}  // namespace common
