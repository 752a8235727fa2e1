#include "common/RunningApp.h"
#include "common/tools/TimeTool.h"
#include "common/tools/elements/LineBreakElement.h"
#include "common/tools/elements/SpacerElement.h"
#include "common/tools/elements/WordElement.h"
#include "common/widgets/text/DefaultFonts.h"
#include "common/widgets/text/FteTextComponent.h"
#include "common/widgets/text/Lines.h"
#include "common/widgets/text/TextBuilder.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;

class FteTextComponentTest : public RunningApp {
 protected:
  FteTextComponentTest() { DefaultFonts(); }

  static bool lastIsFlagged(const FteTextComponent& text) {
    return dynamic_cast<FteLineComponent*>(text.getCompAtIndex(text.numComponentsInBox() - 1))->isLastLine;
  }
  // Room for this text and not much more.
  static double widthFor(const std::string& words) {
    const auto text = make<FteTextComponent>();
    text->createTextFromString(words);
    return text->contentWidthOfWidestLine() + 5;
  }
};

TEST_F(FteTextComponentTest, WrapsAtItsWidth) {
  const auto text = make<FteTextComponent>(0, widthFor("one two three"));
  text->createTextFromString("one  two three four\nfive");
  EXPECT_THAT(linesOf(*text), ElementsAre("one two three", "four", "five", ""));
  EXPECT_TRUE(lastIsFlagged(*text));
  EXPECT_EQ(text->height(), 3 * 32);
  text->createTextFromString("unbreakable-word-without-room behind");
  EXPECT_THAT(linesOf(*text), ElementsAre("", ""));
  EXPECT_FALSE(lastIsFlagged(*text));
}

TEST_F(FteTextComponentTest, WithoutAWidthTheWidestLineAboveIsTheLimit) {
  const auto text = make<FteTextComponent>();
  text->createTextFromString("short\na b c d e f g");
  EXPECT_THAT(linesOf(*text), ElementsAre("short", "a b c", "d e f", "g", ""));
  text->createTextFromString("short\nlong-long-long");
  EXPECT_THAT(linesOf(*text), ElementsAre("short", "", ""));
}

TEST_F(FteTextComponentTest, StopsAtItsLineCount) {
  const auto text = make<FteTextComponent>(0, widthFor("one two"), false, 1);
  text->createTextFromString("one two three");
  EXPECT_THAT(linesOf(*text), ElementsAre("one two", ""));
  text->createTextFromString("one\ntwo");
  EXPECT_THAT(linesOf(*text), ElementsAre("one", "", ""));
}

TEST_F(FteTextComponentTest, ShortensFromTheEndUntilItFits) {
  const auto text = make<FteTextComponent>(0, widthFor("elephants wal..."), false, 1);
  text->setAutoTruncate(true);
  QuestionElements words{make<WordElement>("elephants"), make<WordElement>("walking"),
                         make<LineBreakElement>()};
  text->createTextFromTextAr(words);
  EXPECT_THAT(linesOf(*text), ElementsAre("elephants wal..."));
  EXPECT_EQ(words.size(), 2u);
  text->createTextFromString("elephants are big now");
  EXPECT_THAT(linesOf(*text), ElementsAre("elephants are"));
  text->createTextFromString("", {.maxWidth = 3});
  text->createTextFromString("elephants");
  EXPECT_THAT(linesOf(*text), ElementsAre("", ""));
}

TEST_F(FteTextComponentTest, KeepsItsSettings) {
  const auto text = make<FteTextComponent>();
  text->createTextFromString("Ready?", {.fontSize = 36, .maxWidth = 300, .fontColor = 0x4D2814});
  const double width = text->contentWidthOfWidestLine();
  text->setText("Ready?");
  EXPECT_EQ(text->contentWidthOfWidestLine(), width);
  EXPECT_EQ(text->width(), 300);
  text->setFontColor(0xFF0000);
  EXPECT_EQ(text->text(), "Ready?");
  EXPECT_THAT(linesOf(*text), ElementsAre("Ready?", ""));
}

TEST_F(FteTextComponentTest, ShowsTheClockOfAnExercise) {
  const auto text = make<FteTextComponent>();
  const auto clock = make<TimeTool>(1, 0, TimeTool::COUNT_DOWN, text.get());
  clock->start();
  runtime.pass(2050);
  EXPECT_THAT(linesOf(*text), ElementsAre("00:58", ""));
}

TEST_F(FteTextComponentTest, SkipsWhatIsNoWord) {
  const auto text = make<FteTextComponent>();
  QuestionElements elements{make<SpacerElement>(), make<WordElement>("after"), make<WordElement>(" ")};
  text->createTextFromTextAr(elements);
  EXPECT_THAT(linesOf(*text), ElementsAre("after"));
}

}  // namespace
}  // namespace common
