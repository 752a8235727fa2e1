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

}  // namespace
}  // namespace stage
