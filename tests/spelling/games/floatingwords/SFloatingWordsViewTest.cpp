#include "child/driver/Shown.h"
#include "spelling/Lesson.h"
#include "spelling/games/floatingwords/SpellingBubbleSpriteComponent.h"

namespace spelling {
namespace {

TEST_F(Lesson, BubblesStayInSightAndOffTheHelper) {
  constexpr double A_FEW_STEPS = 20;
  begin(106);
  const auto bubbles = driver::shown<SpellingBubbleSpriteComponent>(runtime.stage());
  ASSERT_EQ(bubbles.size(), 10u);
  for (int second = 0; second < 60; ++second) {
    user.wait(1000);
    for (const auto* bubble : bubbles) {
      EXPECT_GT(bubble->x(), -A_FEW_STEPS);
      EXPECT_LT(bubble->x() + bubble->skinWidth(), 1280 + A_FEW_STEPS);
      EXPECT_GT(bubble->y(), bubble->skinHeight() / 2.0 - A_FEW_STEPS);
      EXPECT_LT(bubble->y(), 720 - bubble->skinHeight() / 2.0 + A_FEW_STEPS);
      EXPECT_FALSE(bubble->x() > 980 + A_FEW_STEPS && bubble->y() > 420 + A_FEW_STEPS);
    }
  }
}

}  // namespace
}  // namespace spelling
