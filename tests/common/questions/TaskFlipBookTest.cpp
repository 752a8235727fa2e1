#include "common/questions/TaskFlipBook.h"

#include "common/questions/TaskTest.h"
#include "common/widgets/text/FteWordComponent.h"

namespace common {
namespace {

class TaskFlipBookTest : public TaskTest {};

TEST_F(TaskFlipBookTest, ATapTurnsOneCardWhereverItEndsAndWhateverOtherFingersDo) {
  const auto question = QuestionData::question("", {QuestionData::choices("flip-book", "a", {"owl", "ant"})});
  const auto task = stage::make<TaskFlipBook>(985, 0);
  task->setupFlipBook(question->elementsOf<FlipBookElement>().front(), ripper);
  show(task);
  tap(*task);
  runtime.pass(2000);
  EXPECT_EQ(bodies.size(), 1);

  const stage::Point word = all<FteWordComponent>(*task).front()->toStage({5, 5});
  const stage::Point beside = task->toStage({20, 10});
  stage::Touches& touches = runtime.input().touches;
  for (const stage::Point& end : {word, beside}) {
    touches.begin(1, word);
    touches.move(1, end);
    touches.end(1);
  }
  EXPECT_EQ(bodies.size(), 3);
  touches.begin(1, word);
  touches.begin(2, {900, 700});
  touches.end(1);
  touches.end(2);
  EXPECT_EQ(bodies.size(), 4);
}

}  // namespace
}  // namespace common
