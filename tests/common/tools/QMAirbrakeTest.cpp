/*
 * Checks the error notices by catching them just before they would be sent. A sender is built with
 * its service and environment, is given an error and perhaps parameters, and the finished notice
 * is then examined.
 */
#include "common/tools/QMAirbrake.h"

#include "common/Running.h"

namespace common {
namespace {

class Recorder : public QMAirbrake {
 public:
  using QMAirbrake::QMAirbrake;
  // Keeping the notice instead of calling the base class means that no request goes out.
  void sendRequest(const stage::Value& notice) override { notices.push_back(notice); }
  std::vector<stage::Value> notices;
};

class QMAirbrakeTest : public Running {};

TEST_F(QMAirbrakeTest, ANoticeNamesWhoIsSignedInAndHoldsNoSecret) {
  // The empty userId must be left out of the context rather than sent as an empty text.
  const auto sender =
      stage::make<Recorder>(QMAirbrake::Service{"https://errors.example", "123456", "key"}, "1.0.0",
                            "production - Desktop", stage::Record{{"userId", ""}, {"userName", "Mia"}});
  sender->sendError(QMError("Broken").toValue(), stage::Record{{"request", "id=1&password=s3cret"}});
  ASSERT_EQ(sender->notices.size(), 1u);
  const stage::Value& notice = sender->notices[0];
  EXPECT_EQ(notice.get("context").get("userName"), stage::Value("Mia"));
  EXPECT_TRUE(notice.get("context").get("userId").isNone());
  EXPECT_EQ(notice.get("errors").items()[0].get("message"), stage::Value("Broken"));
  EXPECT_EQ(notice.get("params").get("request"), stage::Value("id=1&password=received"));
}

TEST_F(QMAirbrakeTest, WithoutAProjectNothingIsSent) {
  // Project and key are both empty here, so sendError() must stop before sendRequest().
  const auto sender = stage::make<Recorder>(QMAirbrake::Service{"https://errors.example", "", ""});
  sender->sendError(QMError("Broken").toValue());
  EXPECT_TRUE(sender->notices.empty());
}

}  // namespace
}  // namespace common
