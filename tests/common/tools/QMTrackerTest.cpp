#include "common/tools/QMTracker.h"

#include "common/Running.h"
#include "common/objects/ExerciseAnalyticsEvent.h"

namespace common {
namespace {

class QMTrackerTest : public Running {};

TEST_F(QMTrackerTest, WithoutATrackerOnlyALineIsWritten) {
  QMTracker::trackEvent(QMTrackEvent("Student", "Logout", "", 0));
  EXPECT_TRUE(
      takeLog().ends_with("Tracking enabled: false TrackEvent [category: Student, action: Logout]\n"));
}

TEST_F(QMTrackerTest, ASupportedTrackerGetsTheEvents) {
  struct Recorder : AnalyticsTracker {
    explicit Recorder(std::string& recorded) : recorded(recorded) {}
    bool isSupported() const override { return true; }
    void create(const std::string& trackingId) override { recorded += trackingId; }
    void trackEvent(const QMTrackEvent& event) override { recorded += event.toString(); }
    std::string& recorded;
  };
  std::string recorded;
  QMTracker::setTracker(std::make_unique<Recorder>(recorded));
  QMTracker::init("");
  QMTracker::init("id ");
  QMTracker::trackEvent(QMTrackEvent("Shop", "Buy", "hat", 12.5, "x"));
  QMTracker::setTracker(std::make_unique<AnalyticsTracker>());
  EXPECT_EQ(recorded,
            "id TrackEvent [category: Shop, action: Buy, label: hat, value: 12.5, extra params: x]");
}

TEST_F(QMTrackerTest, ExerciseRecordsNameTheSubjectAsTheServerDoes) {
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
