/*
 * Checks that events are always written to the log and also reach a tracker where one is
 * supported. The last test covers the text form of an exercise event.
 */
#include "common/tools/QMTracker.h"

#include "common/Running.h"
#include "common/tools/objects/ExerciseAnalyticsEvent.h"
#include "stage/device/Tracker.h"

namespace common {
namespace {

class QMTrackerTest : public Running {};

TEST_F(QMTrackerTest, WithoutATrackerOnlyALineIsWritten) {
  QMTracker::trackEvent(QMTrackEvent("Student", "Logout", "", 0));
  // The line begins with time and place, so only its end is compared. The empty label is left out.
  EXPECT_TRUE(
      takeLog().ends_with("Tracking enabled: false TrackEvent [category: Student, action: Logout]\n"));
}

TEST_F(QMTrackerTest, ASupportedTrackerGetsTheEvents) {
  // The recorder is never handed to QMTracker, so constructing it must be enough for it to be
  // found. It joins all calls into one text, which shows their order too.
  struct Recorder : stage::Tracker {
    bool isSupported() const override { return true; }
    void create(const std::string& trackingId) override { recorded += trackingId; }
    void send(const std::string& category, const std::string& action, const std::string& label, double value,
              const stage::Value& extra) override {
      recorded +=
          category + "/" + action + "/" + label + "/" + stage::numberText(value) + "/" + extra.toText();
    }
    std::string recorded;
  } tracker;
  // An empty id must not use up the setup: the second call still has to reach create().
  QMTracker::init("");
  QMTracker::init("id ");
  QMTracker::trackEvent(QMTrackEvent("Shop", "Buy", "hat", 0, "x"));
  EXPECT_EQ(tracker.recorded, "id Shop/Buy/hat/0/x");
  EXPECT_THAT(takeLog(), testing::EndsWith("[category: Shop, action: Buy, label: hat, extra params: x]\n"));
}

TEST_F(QMTrackerTest, ExerciseRecordsNameTheSubjectAsTheServerDoes) {
  // The subject is turned to lower case, and finishResult stays null because nothing sets it.
  const auto event = stage::make<ExerciseAnalyticsEvent>("free_learning", "Spelling", "105", "7", "123");
  EXPECT_EQ(event->subject(), "spelling");
  event->setSubject("student_custom_spelling");
  EXPECT_EQ(event->toString(),
            "ExerciseAnalyticsEvent [scoreType: free_learning, subject: student_custom_spelling, "
            "exerciseType: 105, "
            "exeId: 7, finishResult: null, timestamp: 123]");
}

}  // namespace
}  // namespace common
