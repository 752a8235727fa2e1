#include "common/questions/TaskModifySentence.h"
#include "common/questions/TaskTest.h"
#include "common/tools/elements/Action.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;
using testing::IsEmpty;

class TaskModifySentenceTest : public TaskTest {
 protected:
  void setup(const stage::List& actions) {
    question = QuestionData::question("{s}dogs {x}bark {s}loudly", actions);
    task->setupModifySentence(question->elementsOf<ModifySentenceElement>(), ripper, question);
    show(task);
  }
  ComprehensionActionToggleButton& toggle(const std::string& tag) {
    for (auto* each : all<ComprehensionActionToggleButton>(*task))
      if (each->action()->tag() == tag) return *each;
    throw std::logic_error("no such switch");
  }
  std::string active() { return task->activeAction() ? task->activeAction()->tag() : ""; }
  std::vector<int> answer(const std::string& tag) {
    std::vector<int> ids;
    for (const stage::Value& each : question->getElementByTag(tag)->userAnswer().data().items())
      ids.push_back(each.as<IdAnswer>()->id());
    return ids;
  }

  const stage::Value stop = QuestionData::action("s", "suffix", ".", "Full stop");
  const stage::Value capital = QuestionData::action("c", "capitalise", "", "Capital letter");
  stage::Ref<QuestionObject> question;
  stage::Ref<TaskModifySentence> task = make<TaskModifySentence>(985, 0);
};

TEST_F(TaskModifySentenceTest, OneSwitchAtMostIsOn) {
  setup({stop, capital});
  EXPECT_TRUE(task->hasBeenAnswered());
  EXPECT_EQ(active(), "");
  tap(toggle("s"));
  EXPECT_EQ(active(), "s");
  tap(toggle("c"));
  EXPECT_EQ(active(), "c");
  EXPECT_TRUE(toggle("s").isOnFirstFrame());
  tap(toggle("c"));
  EXPECT_EQ(active(), "c") << "small fingers tap twice";
  runtime.pass(500);
  tap(toggle("c"));
  EXPECT_EQ(active(), "");
}

TEST_F(TaskModifySentenceTest, ASingleSwitchStaysOnUntilTheEnd) {
  setup({stop});
  tap(toggle("s"));
  EXPECT_EQ(active(), "s");
  task->disableActions();
  task->enableMe();
  tap(toggle("s"));
  EXPECT_EQ(active(), "");
}

TEST_F(TaskModifySentenceTest, TheAnswerIsWhichWordsWereChanged) {
  setup({stop, capital});
  Action::setUserAction(toggle("s").action(), 3, question->body);
  Action::setUserAction(toggle("s").action(), 2, question->body);
  Action::setUserAction(toggle("c").action(), 1, question->body);
  task->mark();
  EXPECT_THAT(answer("s"), ElementsAre(2, 3));
  EXPECT_THAT(answer("c"), ElementsAre(1));
  EXPECT_EQ(question->overrideReport,
            "dogs bark loudly \n---\nExpected: dogs. bark loudly. \nResponse: Dogs bark. loudly. \n");
}

TEST_F(TaskModifySentenceTest, ASentenceMayBeRightAsItIs) {
  question = QuestionData::question("{x}dogs {x}bark", {stop});
  task->setupModifySentence(question->elementsOf<ModifySentenceElement>(), ripper, question);
  task->mark();
  EXPECT_THAT(answer("s"), IsEmpty());
  EXPECT_EQ(question->overrideReport, "dogs bark \n---\nCorrect Response: dogs bark \n");
}

}  // namespace
}  // namespace common
