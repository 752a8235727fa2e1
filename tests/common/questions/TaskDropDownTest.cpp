/*
 * The tests open two drop-downs by taps, choose from their lists and check what the boxes show and
 * what the task reports. Much depends on timing: a tap that follows another at once on the same
 * spot counts as its second half, so the helpers wait wherever a tap should stand alone. The place
 * of a drop-down on the page decides whether its list opens above or below it.
 */
#include "common/questions/TaskDropDown.h"
#include "common/questions/TaskTest.h"
#include "stage/display/Stage.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;

// Two drop-downs, one at the top and one near the bottom of the page, which ends at 400.
class TaskDropDownTest : public TaskTest {
 protected:
  TaskDropDownTest() {
    this->task->setupDropDown(this->question->elementsOf<DropDownElement>(), ripper, 400, &runtime.stage());
    show(this->task);
    for (const InlinePart& part : this->task->dropDownComponents()) {
      auto* dropDown = dynamic_cast<DropDown*>(part.component.get());
      (part.tag == "a" ? a : b) = dropDown;
      dropDown->setPlace(300, part.tag == "a" ? 20 : 340);
      runtime.stage().addChild(dropDown);
      dropDown->enableMe();
    }
  }

  // The list is there even while it is closed; only its visibility changes.
  static bool isOpen(const DropDown& dropDown) { return all<ListComponent>(dropDown).front()->visible(); }
  // The text of the box.
  static std::string shown(const DropDown& dropDown) {
    const auto items = all<ListItem>(dropDown);
    for (const ListItem* item : items)
      if (item->parent() == &dropDown) return linesOf(*item).front();
    return {};
  }
  // After a moment, so that no tap is the second one of another.
  void tapCalmly(const stage::DisplayObject& object) {
    runtime.pass(500);
    tap(object);
  }
  // Opens the list first, then taps the row with that id. If there is no such row, the list stays
  // open.
  void choose(DropDown& dropDown, int id) {
    tapCalmly(dropDown);
    for (const ListItem* row : all<ListItem>(*all<ListComponent>(dropDown).front()))
      if (row->listItemData().id == id) return tapCalmly(*row);
  }

  // Only the first question has a right choice, marked by the plus.
  stage::Ref<QuestionObject> question =
      QuestionData::question("", {QuestionData::choices("drop-down", "a", {"bee+", "a much longer choice"}),
                                  QuestionData::choices("drop-down", "b", {"owl", "ant", "cat"})});
  stage::Ref<TaskDropDown> task = make<TaskDropDown>(985, 0);
  DropDown* a = nullptr;
  DropDown* b = nullptr;
};

TEST_F(TaskDropDownTest, IsAnsweredWhenEachHasAnAnswer) {
  // Both are equally wide, although the choices of one are much longer.
  EXPECT_EQ(a->width(), b->width());
  EXPECT_EQ(shown(*a), "?");
  choose(*a, 2);
  EXPECT_FALSE(task->hasBeenAnswered());
  choose(*b, 3);
  choose(*a, 1);
  EXPECT_EQ(shown(*a), "bee");
  // One report for each choice: incomplete after the first, complete after the second, and still
  // so after a change.
  EXPECT_THAT(bodies, ElementsAre(false, true, true));

  task->mark();
  EXPECT_EQ(question->getElementByTag("a")->userAnswer().data(), stage::Value(1));
  // Enabling it again after marking does not let the list open.
  a->enableMe();
  tap(*a);
  EXPECT_FALSE(isOpen(*a));
  task->showAnswers(true);
  EXPECT_EQ(shown(*a), "bee");
  // None of its choices is right.
  EXPECT_EQ(shown(*b), "?");
  task->showAnswers(false);
  EXPECT_EQ(shown(*b), "cat");
}

TEST_F(TaskDropDownTest, APressAnywhereElseClosesTheList) {
  tap(*a);
  EXPECT_TRUE(isOpen(*a));
  // One tap does both: it closes the first list and opens the second.
  tap(*b);
  EXPECT_FALSE(isOpen(*a));
  EXPECT_TRUE(isOpen(*b));
  tapCalmly(*b);
  EXPECT_FALSE(isOpen(*b));
  tapAgain();
  EXPECT_FALSE(isOpen(*b)) << "a double click closes it, too";
}

TEST_F(TaskDropDownTest, AHandThatIsLaidDownDuringATapDoesNotCloseTheListBeforeTheChoice) {
  tapCalmly(*a);
  stage::Touches& touches = runtime.input().touches;
  touches.begin(1, all<ListItem>(*all<ListComponent>(*a).front()).front()->toStage({10, 10}));
  // The second finger comes down outside the list while the first still rests on a row. The choice
  // must count when the first is lifted.
  touches.begin(2, {900, 300});
  touches.end(1);
  EXPECT_TRUE(a->answered());
}

TEST_F(TaskDropDownTest, WhoTapsTwiceOpensOneListAndChoosesOnce) {
  tap(*a);
  // The second tap would close the list if it counted as a tap of its own.
  tapAgain();
  EXPECT_TRUE(isOpen(*a));
  const ListItem& choice = *all<ListItem>(*all<ListComponent>(*a).front()).front();
  // Puts the second drop-down 10 above the choice, so that it lies under the pointer once the list
  // has closed.
  b->setPlace(a->x(), a->y() + choice.toStage({}).y - a->toStage({}).y - 10);
  tapCalmly(choice);
  EXPECT_FALSE(isOpen(*a));
  tapAgain();
  EXPECT_FALSE(isOpen(*b)) << "it lies where the choice was";
  tapCalmly(*a);
  tapCalmly(choice);
  stage::Pointer& pointer = runtime.input().pointer;
  // A step of 12 is enough to make the quick tap a new one, so this time the drop-down opens.
  pointer.move({pointer.position().x, pointer.position().y + 12});
  tapAgain();
  EXPECT_TRUE(isOpen(*b)) << "who goes on to it at once means it";
}

TEST_F(TaskDropDownTest, AListThatFitsDoesNotScroll) {
  for (const DropDown* dropDown : {a, b})
    EXPECT_FALSE(all<ListComponent>(*dropDown).front()->contentOverflowsMask());
}

TEST_F(TaskDropDownTest, TheListOpensWhereThereIsRoom) {
  const auto listIsBelow = [&](DropDown& dropDown) {
    tap(dropDown);
    // The place is relative to the drop-down, so a list that opens upwards has a y that is not
    // above zero.
    return all<ListComponent>(dropDown).front()->y() > 0;
  };
  EXPECT_TRUE(listIsBelow(*a));
  // It stands at 340 on a page that ends at 400, which leaves 60 from its upper edge: too little
  // for the list.
  EXPECT_FALSE(listIsBelow(*b));
}

}  // namespace
}  // namespace common
