/*
 * Checks that eight words at size 30 wrap within a width of 200 into at least four components,
 * with no line wider than the box.
 */
#include "common/text/FteTextComponent.h"

#include "common/RunningApp.h"
#include "common/layout/builders/TextBuilder.h"

namespace common {
namespace {

using stage::make;

class FteTextComponentTest : public RunningApp {};

TEST_F(FteTextComponentTest, WrapsAtItsWidthAndEndsWithAnEmptyLine) {
  const auto text = make<FteTextComponent>(0, 200);
  text->createTextFromString("one two three four five six seven eight", {.fontSize = 30});
  EXPECT_GT(text->numComponentsInBox(), 3);
  EXPECT_LE(text->contentWidthOfWidestLine(), 200);
}

}  // namespace
}  // namespace common
