#include "spelling/games/TappableSpriteComponent.h"

#include "common/SpriteTest.h"

namespace spelling {
namespace {

class Piece : public TappableSpriteComponent {
 public:
  int taps = 0;

 private:
  void onTap() override { ++taps; }
};

class TappableSpriteTest : public common::SpriteTest {
 protected:
  stage::Ref<Piece> show(double x) {
    const auto piece = stage::make<Piece>();
    piece->setupAnimatedSpriteComponent(ripper, "Piece", stage::Point{x, 0});
    runtime.stage().addChild(piece);
    piece->enableMe();
    return piece;
  }
};

TEST_F(TappableSpriteTest, EveryFingerTapsOnce) {
  ripper->ripMovieClip(art("Piece"), "Piece");
  const auto left = show(0);
  const auto right = show(100);
  stage::Touches& touches = runtime.input().touches;
  touches.begin(1, {5, 5});
  touches.begin(2, {105, 5});
  EXPECT_EQ(left->taps, 1);
  EXPECT_EQ(right->taps, 1);
}

}  // namespace
}  // namespace spelling
