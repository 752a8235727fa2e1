#include "stage/drawing/PictureCache.h"

namespace stage {
namespace {

TEST(PictureCacheTest, DrawsOnceAndDropsWhatWasNotAskedForLongest) {
  PictureCache cache(100 * 4 * 1000);  // room for less than 100 pictures
  int drawn = 0;
  const auto ask = [&](int number) {
    return cache.get(std::to_string(number), [&drawn] {
      ++drawn;
      return make<PixelBuffer>(100, 10);
    });
  };
  const Ref<PixelBuffer> first = ask(0);
  for (int i = 1; i < 200; ++i) {
    ask(i);
    EXPECT_EQ(ask(0), first);
  }
  EXPECT_EQ(drawn, 200);
  ask(1);
  EXPECT_EQ(drawn, 201);
  cache.clear();
  Graveyard::empty();
}

TEST(PictureCacheTest, ForgetsOnlyLargePicturesThatNobodyShows) {
  PictureCache cache;
  int drawn = 0;
  const auto ask = [&](const char* name, int side) {
    return cache.get(name, [&drawn, side] {
      ++drawn;
      return make<PixelBuffer>(side, side);
    });
  };
  const Ref<PixelBuffer> shown = ask("shown", 500);
  ask("gone", 500);
  ask("word", 50);
  cache.forgetLargeOnes();
  ask("shown", 500);
  ask("word", 50);
  EXPECT_EQ(drawn, 3);
  ask("gone", 500);
  EXPECT_EQ(drawn, 4);
  cache.clear();
}

}  // namespace
}  // namespace stage
