/*
 * The tests drive a multiple-choice task as a child would, by pointer presses on its radio
 * buttons, and read the outcome from three places: the selected buttons, the event bodies gathered
 * by the fixture, and the answer stored in the question element. Buttons are looked up afresh in
 * the display tree by choice id for each press. A marked task no longer takes choices, while in a
 * popup each choice is reported at once with a verdict.
 */
#include "common/RunningApp.h"
#include "common/events/CustomEvent.h"
#include "common/layout/questionTaskComponents/TaskMultipleChoice.h"
#include "common/questions/QuestionData.h"
#include "common/questions/TaskUserResponseObject.h"
#include "common/text/Lines.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;
using testing::UnorderedElementsAre;

class TaskMultipleChoiceTest : public RunningApp {
 protected:
  // The task has to be on the stage and enabled before a press can reach it, so each test starts
  // with a task that is ready to be answered.
  TaskMultipleChoiceTest() {
    runtime.stage().addChild(task);
    task->setupMultipleChoice(element, make<SpriteRipper>());
    task->enableMe();
    for (const char* name : {QuestionTaskBase::READY_FOR_MARKING, QuestionTaskBase::POPUP_TASK_COMPLETE})
      task->addEventListener(name, task.get(), [this](stage::Event& event) {
        bodies.push_back(dynamic_cast<CustomEvent&>(event).eventBody());
      });
  }

  // Walks the tree depth first. For an object that is no container the cast gives null, which ends
  // the loop before its first round.
  static void collect(const stage::DisplayObject& object, std::vector<RadioGroupItemComponent*>& items) {
    const auto* container = dynamic_cast<const stage::Container*>(&object);
    for (int i = 0; container && i < container->childCount(); ++i) {
      if (auto* item = dynamic_cast<RadioGroupItemComponent*>(container->childAt(i))) items.push_back(item);
      collect(*container->childAt(i), items);
    }
  }
  RadioButtonComponent& button(int id) {
    std::vector<RadioGroupItemComponent*> items;
    collect(*task, items);
    for (RadioGroupItemComponent* item : items)
      if (item->id() == id) return item->radioButton();
    // An unknown id fails the test by an exception instead of handing out a dangling reference.
    throw std::logic_error("no such choice");
  }
  void choose(int id) {
    runtime.input().pointer.move(button(id).toStage({10, 10}));
    runtime.input().pointer.press();
    runtime.input().pointer.release();
  }
  std::vector<int> selected() {
    std::vector<int> ids;
    for (const int id : {1, 2, 3})
      if (button(id).selected()) ids.push_back(id);
    return ids;
  }

  // The plus marks the right choice and is not shown. Ids count from 1, so "wasp" is choice 2.
  stage::Ref<QuestionObject> question =
      QuestionData::question("", {QuestionData::choices("multiple-choice", "a", {"bee", "wasp+", "ant"})});
  MultipleChoiceElement* element = dynamic_cast<MultipleChoiceElement*>(question->elements.front().get());
  stage::Ref<TaskMultipleChoice> task = make<TaskMultipleChoice>(600, 0);
  std::vector<stage::Value> bodies;
};

TEST_F(TaskMultipleChoiceTest, TheLastChoiceIsTheAnswer) {
  EXPECT_THAT(linesOf(*task), UnorderedElementsAre("bee", "wasp", "ant"));
  EXPECT_FALSE(task->hasBeenAnswered());
  choose(1);
  choose(3);
  choose(3);
  EXPECT_THAT(selected(), ElementsAre(3));
  // Three presses give three reports, the repeated press on choice 3 included.
  EXPECT_THAT(bodies, ElementsAre(true, true, true));

  task->mark();
  EXPECT_EQ(element->userAnswer().data(), stage::Value(3));
  EXPECT_EQ(element->state(), ExerciseElementConstants::STATE_READY);
  // It is over, whoever enables it again.
  task->enableMe();
  // This press must leave no trace: the second marking still stores 3.
  choose(1);
  task->mark();
  EXPECT_EQ(element->userAnswer().data(), stage::Value(3));

  // Showing the answers selects choice 2 for the time being; hiding them brings back the 3 that
  // was given.
  task->showAnswers(true);
  EXPECT_THAT(selected(), ElementsAre(2));
  task->showAnswers(false);
  EXPECT_THAT(selected(), ElementsAre(3));
}

TEST_F(TaskMultipleChoiceTest, InAPopupOneChoiceIsEnough) {
  task->isInPopup = true;
  choose(1);
  choose(2);
  ASSERT_EQ(bodies.size(), 2);
  const auto* wrong = bodies[0].as<TaskUserResponseObject>();
  EXPECT_FALSE(wrong->isCorrect);
  // The wrong response carries the value of the right choice, not of the one that was pressed.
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
