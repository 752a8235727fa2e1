/*
 * Feeds questions, answers and picture names to the shared exercise record and checks the report,
 * the marking, the clock and the sizes derived from the screen. Questions come from parsed JSON or
 * are built directly; answers are set on a question's elements, and the report is then generated
 * from both.
 */
#include "common/Running.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/records/questions/QuestionData.h"
#include "common/tools/QMJson.h"

namespace common {
namespace {

class CompreModuleVOTest : public Running {
 protected:
  CompreModuleVO& exercise = CompreModuleVO::getInstance();
};

TEST_F(CompreModuleVOTest, TheReportTellsWhatWasAskedAndAnswered) {
  // Four questions for four forms of the report: a typed answer, a choice left unanswered, an
  // order to arrange, and a text that replaces the report.
  exercise.parsedQuestions = QuestionsParser::questions(QMJson::parse(R"([
    {"id":1, "strategy":"Look for clues",
     "body":[{"data":{"items":[{"layout":"Word","data":{"word":"The"}}, {"layout":"Word","data":{"word":"cat"}},
       {"layout":"Reference","data":{"id":1,"tag":"a"}}, {"layout":"Word","data":{"word":"."}}]}}],
     "elements":[{"component":"match-text","element":"element_with_string","id":1,"tag":"a","value":"mat"}]},
    {"id":2, "instruction":[{"data":{"items":[{"layout":"Word","data":{"word":"Choose."}}]}}],
     "elements":[{"component":"multiple-choice","element":"element_with_values","id":1,"values":[
       {"id":5,"answer":true,"value":[{"layout":"Block","data":{"items":[{"layout":"Word","data":{"word":"a"}},
         {"layout":"Word","data":{"word":"kite"}}]}}]}]}]},
    {"id":3, "elements":[{"component":"correct-order","element":"element_with_values","id":1,"order":[2,1],"values":[
       {"id":1,"value":[{"layout":"Word","data":{"word":"then"}}]},
       {"id":2,"value":[{"layout":"Word","data":{"word":"first"}}]}]}]},
    {"id":4, "elements":[]}])"));
  const auto answer = [&](int question) -> IElementAnswer& {
    return exercise.getQuestionById(question)->elements.at(0)->userAnswer();
  };
  answer(1).setData("hat");
  // Equals the "order" of question 3, so this answer is right, while "hat" for "mat" is wrong.
  answer(3).setData(ArrayAnswer::ofIds({2, 1}));
  exercise.getQuestionById(4)->overrideReport = "dogs run\n";
  // The reference in question 1 appears as a gap. The missing choice in question 2 gives
  // "[ERROR]". The right answer in question 3 is listed in the order given, 2 then 1, with no
  // "Expected" line. Question 4 shows its override in place of everything but the number.
  EXPECT_EQ(exercise.generateReportStr(),
            "Q1\nLook for clues\nThe cat _____. \n---\nExpected: mat\nResponse: hat\n\n"
            "Q2\nInstruction: Choose. \n\n---\nExpected: a kite \nResponse: [ERROR]\n\n"
            "Q3\n\n---\nCorrect Response: first then \n\n"
            "Q4\ndogs run\n\n");
}

TEST_F(CompreModuleVOTest, ATypedAnswerMayLookLikeASentence) {
  // With "match-text", capitals and a closing mark are forgiven, even after a space, but a mark
  // inside the word is not. The other components want the exact text.
  const struct {
    const char* component;
    const char* given;
    bool isRight;
  } cases[] = {{"match-text", "White", true},    {"match-text", "white.", true},
               {"match-text", "WHITE !", true},  {"match-text", "whites", false},
               {"match-text", "whi.te", false},  {"word-form", "White", false},
               {"empty-space", "white.", false}, {"mixed-letters", "White", false}};
  for (const auto& [component, given, isRight] : cases) {
    const auto question = QuestionData::question("", {QuestionData::typed(component, "a", "white")});
    question->elements.front()->userAnswer().setData(given);
    exercise.parsedQuestions = {question};
    // The report names what was expected just for answers that are not right, so the absence of
    // that word tells how the answer was judged.
    EXPECT_EQ(exercise.generateReportStr().find("Expected") == std::string::npos, isRight)
        << component << " " << given;
  }
}

TEST_F(CompreModuleVOTest, TheNextExerciseBeginsAnewButKeepsItsName) {
  exercise.resourceID = "9";
  exercise.isPreview = true;
  exercise.timer = stage::make<TimeTool>(0, 0, TimeTool::COUNT_UP);
  exercise.timer->start();
  // Time is passed in milliseconds: 3000 make the 3 seconds expected.
  pass(3000);
  EXPECT_EQ(exercise.totalSeconds(), 3);
  // Keeps hold of the timer, so that it can be checked for having stopped after the reset.
  const auto clock = exercise.timer;
  exercise.parsedQuestions = QuestionsParser::questions(QMJson::parse(R"([{"id":1},{"id":2}])"));
  exercise.getQuestionById(2)->setState(ExerciseElementConstants::STATE_CORRECT);
  EXPECT_EQ(exercise.correctCount(), 1);
  // Question 1 has not been marked yet.
  EXPECT_FALSE(exercise.allQuestionsMarked());

  exercise.resetVO();
  EXPECT_FALSE(clock->running());
  EXPECT_EQ(exercise.totalSeconds(), 0);
  EXPECT_EQ(exercise.outOf(), 0);
  // With no questions left there is none unmarked, so this holds for an empty exercise.
  EXPECT_TRUE(exercise.allQuestionsMarked());
  EXPECT_EQ(exercise.resourceID, "9");
  EXPECT_TRUE(exercise.isPreview);
}

TEST_F(CompreModuleVOTest, APictureIsAskedForOnce) {
  for (const char* name : {"bee", "Bee", "bee"}) exercise.addImageReq(name);
  // Names that differ in case are different pictures. The third request repeats the first, so it
  // is logged and not added.
  EXPECT_THAT(exercise.imagesNeeded(), testing::ElementsAre("bee", "Bee"));
  EXPECT_THAT(takeLog(), testing::HasSubstr("image: bee requested twice"));
}

TEST_F(CompreModuleVOTest, QuestionsAreSmallerOnASkinnyScreen) {
  // 2048 by 1536 is a ratio of 4:3, which counts as skinny here.
  FlashVarsVO::getInstance().populateVO({.screenResolutionX = 2048, .screenResolutionY = 1536});
  EXPECT_EQ(exercise.questionFontSize(), 18);
  EXPECT_EQ(exercise.compreArtworkRescale(), 0.8);
}

}  // namespace
}  // namespace common
