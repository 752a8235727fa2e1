/*
 * The tests drag words from a bank into gaps and back, then compare the words lying in the gaps
 * with the answers stored in the question. The gaps are made by the task but put on the stage by
 * the fixture, so a word in a gap is no longer inside the task. Completeness is reported as words
 * come and go. Marking stores the answers and ends the dragging, after which the right answers can
 * be shown and hidden.
 */
#include "common/questions/TaskCloseExercise.h"
#include "common/questions/TaskTest.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;
using Texts = std::vector<std::string>;

// Gaps below each other at the right, the bank at the left.
class TaskCloseExerciseTest : public TaskTest {
 protected:
  // The index of a word becomes the tag of its gap, so the right word for gap i is words[i]. A
  // small width makes the bank break into several rows.
  void setup(const Texts& words, double width = 400) {
    stage::List answers;
    for (const std::string& word : words)
      answers.push_back(
          QuestionData::typed("close-exercise", std::to_string(answers.size()).c_str(), word.c_str()));
    question = QuestionData::question("", answers);
    task = make<TaskCloseExercise>(width, 0);
    const auto elements = question->elementsOf<CloseExerciseElement>();
    task->setupCloseExercise(elements, &runtime.stage(), ripper);
    show(task);
    gaps.resize(words.size());
    for (const InlinePart& part : task->objectDestinationContainers()) {
      // The tag, not the order of the containers, decides the index and the height at which a gap
      // stands.
      gaps[std::stoi(part.tag)] = dynamic_cast<VBox*>(part.component.get());
      part.component->setPlace(900, 60.0 * std::stoi(part.tag));
      runtime.stage().addChild(part.component);
      part.component->enableMe();
    }
  }
  // The first one of that text, wherever it is.
  ListItem& word(const std::string& text) {
    for (ListItem* item : all<ListItem>(runtime.stage()))
      if (linesOf(*item) == Texts{text}) return *item;
    throw std::logic_error("no such word");
  }
  Texts inGaps() {
    Texts found;
    for (const VBox* gap : gaps) found.push_back(gap->numComponentsInBox() ? linesOf(*gap).front() : "");
    return found;
  }
  Texts answers() {
    // Ordered by tag like the gaps, so that both lists can be compared side by side.
    Texts found(gaps.size());
    for (const auto& element : question->elements)
      found[std::stoi(element->tag())] = element->userAnswer().data().toText();
    return found;
  }

  stage::Ref<QuestionObject> question;
  stage::Ref<TaskCloseExercise> task;
  std::vector<VBox*> gaps;
};

TEST_F(TaskCloseExerciseTest, IsAnsweredWhenAllWordsAreInGaps) {
  setup({"owl", "bee"});
  // This is the wrong gap on purpose: marking must keep what was given, and showing the answers
  // must change it.
  dragOnto(word("bee"), *gaps[0]);
  // A gap holds one word; this one goes home.
  dragOnto(word("owl"), *gaps[0]);
  EXPECT_THAT(inGaps(), ElementsAre("bee", ""));
  EXPECT_FALSE(task->hasBeenAnswered());
  dragOnto(word("owl"), *gaps[1]);
  EXPECT_TRUE(task->hasBeenAnswered());
  EXPECT_EQ(bodies.back(), stage::Value(true));
  // There is no gap at this place, so the word leaves its own one and the task is incomplete
  // again.
  drag(word("owl"), {700, 600});
  EXPECT_EQ(bodies.back(), stage::Value(false));
  EXPECT_THAT(inGaps(), ElementsAre("bee", ""));
  dragOnto(word("owl"), *gaps[1]);

  task->mark();
  EXPECT_THAT(answers(), ElementsAre("bee", "owl"));
  // After marking, a drag moves nothing.
  dragOnto(word("owl"), *gaps[0]);
  EXPECT_THAT(inGaps(), ElementsAre("bee", "owl"));
  task->showAnswers(true);
  EXPECT_THAT(inGaps(), ElementsAre("owl", "bee"));
  task->showAnswers(false);
  EXPECT_THAT(inGaps(), ElementsAre("bee", "owl"));
}

TEST_F(TaskCloseExerciseTest, AWordLetGoBesideItsGapCanBePickedUpAgain) {
  setup({"owl", "bee", "cat"});
  for (const char* text : {"owl", "bee", "cat"}) {
    runtime.input().pointer.move(word(text).toStage({10, 10}));
    runtime.input().pointer.press();
    runtime.pass(300);
    runtime.input().pointer.move({700, 600});
    runtime.pass(300);
    runtime.input().pointer.release();
    runtime.pass(300);
  }
  // A word in a gap is outside the task, so the first one found in the task is always still
  // waiting in the bank.
  for (int i = 0; i < 3; ++i) dragOnto(*all<ListItem>(*task).front(), *gaps[i]);
  EXPECT_TRUE(task->hasBeenAnswered());
}

TEST_F(TaskCloseExerciseTest, TheSameWordIsRightInEitherGap) {
  setup({"owl", "owl"});
  // Either "owl" may go into either gap, so the order in which they are taken does not matter.
  for (const InlinePart& part : task->objectDestinationContainers())
    dragOnto(*all<ListItem>(*task).front(), *part.component);
  task->mark();
  EXPECT_THAT(answers(), ElementsAre("owl", "owl"));
  task->showAnswers(false);
  for (const VBox* gap : gaps) EXPECT_TRUE(showsColour(*gap, 0x1E7A45));
}

TEST_F(TaskCloseExerciseTest, RowsOfTheBankCloseUp) {
  setup({"owl", "bee", "cat"}, 200);
  const auto rows = [&] {
    std::vector<int> found;
    for (HBox* row : all<HBox>(*all<VBox>(*task).front()))
      if (!dynamic_cast<ListItem*>(row) && !dynamic_cast<FteLineComponent*>(row))
        found.push_back(row->numComponentsInBox());
    return found;
  };
  EXPECT_THAT(rows(), ElementsAre(2, 1));
  dragOnto(*all<ListItem>(*task).front(), *gaps[0]);
  // The third word moves up into the free place, and its row stays behind empty.
  EXPECT_THAT(rows(), ElementsAre(2, 0));
}

TEST_F(TaskCloseExerciseTest, AWordAsWideAsThePageIsNeverLost) {
  setup({"a word that is a good deal wider than the page", "bee"}, 200);
  task->setX(300);
  ListItem& wide = word("a word that is a good deal wider than the page");
  // Let go where there is no gap, the word must still be within reach for the next drag. It has to
  // be the same object, because the reference is used again.
  drag(wide, {600, 500});
  dragOnto(wide, *gaps[0]);
  EXPECT_EQ(gaps[0]->getCompAtIndex(0), &wide);
}

TEST_F(TaskCloseExerciseTest, MayEndInTheMiddleOfADrag) {
  setup({"owl"});
  runtime.input().pointer.move(word("owl").toStage({10, 10}));
  runtime.input().pointer.press();
  runtime.input().pointer.move({600, 500});
  runtime.pass(100);
  // The word is under the pointer now and not in the bank. It has to go as well, and the release
  // afterwards finds nothing to drop.
  task->clearComponentData();
  runtime.pass(100);
  runtime.input().pointer.release();
  EXPECT_EQ(all<ListItem>(runtime.stage()).size(), 0);
}

}  // namespace
}  // namespace common
