/*
 * Checks the list helpers: a shuffle that moves every element, removal of duplicates, matching and
 * random choice.
 */
#include "common/tools/ArrayTool.h"

#include "common/Running.h"

namespace common {
namespace {

class ArrayToolTest : public Running {};

TEST_F(ArrayToolTest, NoElementKeepsItsPlace) {
  // The shuffle is random, so one good round would prove little.
  for (int round = 0; round < 100; ++round) {
    std::vector<int> list = {0, 1, 2, 3, 4};
    ArrayTool::randomiseNoOriginalIndexes(list);
    for (int i = 0; i < 5; ++i) EXPECT_NE(list[i], i);
    std::sort(list.begin(), list.end());
    EXPECT_EQ(list, (std::vector<int>{0, 1, 2, 3, 4}));
  }
}

TEST_F(ArrayToolTest, WhereNoSuchOrderExistsTheShuffleEnds) {
  // With three equal texts in four places, some "a" must land where an "a" stood, so the shuffle
  // has to give up.
  std::vector<std::string> list = {"a", "a", "a", "b"};
  ArrayTool::randomiseNoOriginalIndexes(list);
  EXPECT_EQ(std::count(list.begin(), list.end(), "a"), 3);
}

TEST_F(ArrayToolTest, DuplicatesAndMatches) {
  // The number 1 and the text "1" count as different, and the first of each stays.
  std::vector<stage::Value> list = {1, "1", 1, "x", "1"};
  ArrayTool::removeDuplicates(list);
  EXPECT_EQ(list, (std::vector<stage::Value>{1, "1", "x"}));
  EXPECT_TRUE(ArrayTool::checkForMatch(std::string("b"), std::array{"a", "b"}));
  EXPECT_TRUE(ArrayTool::checkForMatchViaBinarySearch({"a", "b", "c"}, "c"));
  EXPECT_FALSE(ArrayTool::checkForMatchViaBinarySearch({"a", "b", "c"}, "d"));
  EXPECT_EQ(ArrayTool::chooseRandomElement(std::vector<int>()), 0);
}

}  // namespace
}  // namespace common
