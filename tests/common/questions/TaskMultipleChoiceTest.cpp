#include "common/questions/TaskMultipleChoice.h"
#include "common/questions/TaskTest.h"
#include "common/records/questions/TaskUserResponseObject.h"
#include "common/widgets/text/FteWordComponent.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;
using testing::UnorderedElementsAre;

class TaskMultipleChoiceTest : public TaskTest {
 protected:
  TaskMultipleChoiceTest() {
    this->task->setupMultipleChoice(this->element, ripper);
    show(this->task);
  }

  RadioButtonComponent& button(int id) {
    for (RadioGroupItemComponent* item : all<RadioGroupItemComponent>(*task))
      if (item->id() == id) return item->radioButton();
    throw std::logic_error("no such choice");
  }
  void choose(int id) { tap(button(id)); }
  std::vector<int> selected() {
    std::vector<int> ids;
    for (const int id : {1, 2, 3})
      if (button(id).selected()) ids.push_back(id);
    return ids;
  }

  const stage::PixelBuffer* lookOf(int id) {
    for (int i = 0; i < 6; ++i) button(id).animateMe();
    return dynamic_cast<stage::Bitmap*>(button(id).childAt(0))->buffer();
  }

  stage::Ref<QuestionObject> question =
      QuestionData::question("", {QuestionData::choices("multiple-choice", "a", {"bee", "wasp+", "ant"})});
  MultipleChoiceElement* element = dynamic_cast<MultipleChoiceElement*>(question->elements.front().get());
  stage::Ref<TaskMultipleChoice> task = make<TaskMultipleChoice>(600, 0);
};

TEST_F(TaskMultipleChoiceTest, TheLastChoiceIsTheAnswer) {
  EXPECT_THAT(linesOf(*task), UnorderedElementsAre("bee", "wasp", "ant"));
  EXPECT_FALSE(task->hasBeenAnswered());
  choose(1);
  choose(3);
  choose(3);
  EXPECT_THAT(selected(), ElementsAre(3));
  EXPECT_THAT(bodies, ElementsAre(true, true, true));

  task->mark();
  EXPECT_EQ(element->userAnswer().data(), stage::Value(3));
  EXPECT_EQ(element->state(), ExerciseElementConstants::STATE_READY);
  // It is over, whoever enables it again.
  task->enableMe();
  choose(1);
  task->mark();
  EXPECT_EQ(element->userAnswer().data(), stage::Value(3));

  task->showAnswers(true);
  EXPECT_THAT(selected(), ElementsAre(2));
  task->showAnswers(false);
  EXPECT_THAT(selected(), ElementsAre(3));
}

TEST_F(TaskMultipleChoiceTest, TheChoiceIsSeenWhileItIsMarked) {
  choose(3);
  const auto* chosen = lookOf(3);
  ASSERT_NE(chosen, lookOf(1));
  task->mark();
  EXPECT_EQ(lookOf(3), chosen);
}

TEST_F(TaskMultipleChoiceTest, TheWholeLineIsTheButtonAndItsWordsCanBeHeard) {
  task->setY(50);
  std::vector<std::string> heard;
  task->addEventListener(FteWordComponent::PLAY_WORD_REQUESTED, task.get(), [&](stage::Event& event) {
    heard.push_back(dynamic_cast<CustomEvent&>(event).eventBody().text());
  });
  tap(button(2), {500, 10});
  EXPECT_THAT(selected(), ElementsAre(2));
  tap(button(3), {10, -5});
  EXPECT_THAT(selected(), ElementsAre(3));
  EXPECT_THAT(heard, ElementsAre());
  tap(button(1), {45, 10});
  EXPECT_THAT(selected(), ElementsAre(1));
  EXPECT_THAT(heard, ElementsAre("bee"));
}

TEST_F(TaskMultipleChoiceTest, InAPopupOneChoiceIsEnough) {
  task->isInPopup = true;
  choose(1);
  choose(2);
  ASSERT_EQ(bodies.size(), 2);
  const auto* wrong = bodies[0].as<TaskUserResponseObject>();
  EXPECT_FALSE(wrong->isCorrect);
  EXPECT_EQ(wrong->correctValue, element->getValueById(2)->value);
  EXPECT_TRUE(bodies[1].as<TaskUserResponseObject>()->isCorrect);
}

TEST_F(TaskMultipleChoiceTest, LinesStandBetweenTheChoices) {
  const double height = task->height();
  task->removeBgLines();
  EXPECT_LT(task->height(), height);
  task->remakeBgLines(300);
  EXPECT_EQ(task->height(), height);
}

}  // namespace
}  // namespace common
