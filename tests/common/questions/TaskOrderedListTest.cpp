#include "common/questions/TaskOrderedList.h"
#include "common/questions/TaskTest.h"

namespace common {
namespace {

using testing::ElementsAre;

TEST_F(TaskTest, RowsAreDraggedIntoTheirOrder) {
  const auto question =
      QuestionData::question("", {QuestionData::choices("correct-order", "a", {"one", "two", "three"})});
  const auto task = stage::make<TaskOrderedList>(400, 0);
  task->setupOrderedList(question->elementsOf<OrderedListElement>().front(), ripper);
  show(task);
  const std::vector<std::string> shuffled = linesOf(*task);
  EXPECT_FALSE(task->hasBeenAnswered());

  drag(*all<ListItem>(*task).front(), {0, 110});
  EXPECT_TRUE(task->hasBeenAnswered());
  const std::vector<std::string> given{shuffled[1], shuffled[2], shuffled[0]};
  task->mark();
  std::vector<int> ids;
  for (const stage::Value& each : question->elements.front()->userAnswer().data().items())
    ids.push_back(each.as<IdAnswer>()->id());
  task->showAnswers(true);
  EXPECT_THAT(linesOf(*task), ElementsAre("one", "two", "three"));
  task->showAnswers(false);
  EXPECT_EQ(linesOf(*task), given);
  const std::vector<std::string> names{"one", "two", "three"};
  for (int i = 0; i < 3; ++i) EXPECT_EQ(names[ids[i] - 1], given[i]);
}

}  // namespace
}  // namespace common
