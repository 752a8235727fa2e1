/*
 * Checks a pool that makes objects ahead, lends them out and takes them back. The fixture counts
 * what the factory makes, and each object notes whether it was disposed of.
 */
#include "common/tools/ObjectPool.h"

namespace common {
namespace {

struct Cloud : stage::Object {
  void dispose() { disposed = true; }
  bool disposed = false;
};

class ObjectPoolTest : public testing::Test {
 protected:
  ObjectPool<Cloud> pool(std::size_t mostIdle) {
    // The factory holds the fixture, so a pool must not outlive its test.
    const auto factory = [this] {
      ++made;
      return stage::make<Cloud>();
    };
    return {factory, &Cloud::dispose, 2, mostIdle};
  }
  int made = 0;
};

TEST_F(ObjectPoolTest, MakesOneOnlyWhenNoneIsWaiting) {
  auto clouds = pool(0);
  EXPECT_EQ(made, 2);
  const auto first = clouds.borrow();
  const auto second = clouds.borrow();
  const auto third = clouds.borrow();
  EXPECT_EQ(made, 3);
  clouds.giveBack(second);
  // Giving back twice must count once, or the next two borrowers would share one object.
  clouds.giveBack(second);
  EXPECT_EQ(clouds.borrow(), second);
  EXPECT_NE(clouds.borrow(), second);
  EXPECT_EQ(made, 4);
}

TEST_F(ObjectPoolTest, DisposesOfWhatWaitsAndOfWhatIsTooMany) {
  auto clouds = pool(1);
  const auto first = clouds.borrow();
  const auto second = clouds.borrow();
  const auto third = clouds.borrow();
  clouds.giveBack(first);
  // The first already fills the only waiting place, so this one is disposed of at once.
  clouds.giveBack(second);
  EXPECT_FALSE(first->disposed);
  EXPECT_TRUE(second->disposed);
  clouds.dispose();
  EXPECT_TRUE(first->disposed);
  EXPECT_FALSE(third->disposed);
}

}  // namespace
}  // namespace common
