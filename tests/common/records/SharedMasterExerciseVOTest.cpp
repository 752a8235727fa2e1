/*
 * Plays a short exercise of three words with wrong answers and hints, then checks the report built
 * from it, what clearData resets, and the word lists a teacher's exercise may bring. The tests
 * share one exercise object, whose current word is the one added last.
 */
#include "common/Running.h"
#include "common/records/SharedMasterExerciseVO.h"

namespace common {
namespace {

class SharedMasterExerciseVOTest : public Running {
 protected:
  void play() {
    exercise.reportHeader = "Type the words.\n";
    // No word has been asked for yet, so this answer must leave no trace in the report.
    exercise.wrongAnswer("before any question");
    // Neither a wrong answer nor a hint follows for "dog", so it gets no line.
    exercise.addReportOb("dog");
    exercise.addReportOb("cat");
    exercise.wrongAnswer("cta");
    exercise.wrongAnswer("kat");
    exercise.hintUsed();
    exercise.addReportOb("emu");
    exercise.hintUsed();
  }

  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
};

TEST_F(SharedMasterExerciseVOTest, TheReportTellsOfWrongAnswersAndHints) {
  play();
  // With a hint but no wrong answer, "emu" itself stands as the response.
  EXPECT_EQ(exercise.generateReportStr(),
            "Type the words.\n"
            "Asked for: cat ; Response: cta, kat,  ; Hints used: cat x 1\n"
            "Asked for: emu ; Response: emu ; Hints used: emu x 1\n");
  exercise.setToResponseOnlyMode();
  EXPECT_EQ(exercise.generateReportStr(), "Type the words.\ncta\nkat\n");
}

TEST_F(SharedMasterExerciseVOTest, TheNextExerciseBeginsAnew) {
  play();
  exercise.setToResponseOnlyMode();
  exercise.subject = "Spelling";
  exercise.clearData();
  // The header is cleared too, while the subject stays.
  EXPECT_EQ(exercise.generateReportStr(), "");
  EXPECT_EQ(exercise.numOfHintsUsed(), 0);
  EXPECT_EQ(exercise.subject, "Spelling");
  exercise.addReportOb("cat");
  exercise.wrongAnswer("kat");
  // The "Asked for" part shows that clearData also ended the response-only mode.
  EXPECT_EQ(exercise.generateReportStr(), "Asked for: cat ; Response: kat, \n");
}

TEST_F(SharedMasterExerciseVOTest, OwnWordsComeAsObjectsOrAsRecords) {
  // Objects and plain records may be mixed; both end up as word objects.
  exercise.setCustom_spelling(stage::List{stage::make<CSWordObject>("emu", "An emu runs."),
                                          stage::Record{{"word", "cat"}, {"sentence", "A cat sleeps."}}});
  ASSERT_EQ(exercise.custom_spelling().size(), 2);
  EXPECT_EQ(exercise.custom_spelling()[1]->sentence(), "A cat sleeps.");
  EXPECT_EQ(exercise.getErrorObject().get("custom_spelling"), stage::Value(R"(["emu","cat"])"));
  exercise.setCustom_spelling({});
  EXPECT_TRUE(exercise.custom_spelling().empty());
}

}  // namespace
}  // namespace common
