// The school misbehaves on demand, so that the app's answers to it can be tried.

#include "tests/server/SchoolTest.h"

#include <future>
#include <thread>

namespace {

constexpr const char* VERSION = "/api/tablet/v1/min_app_version.json";

class TrialsTest : public SchoolTest {
 protected:
  void SetUp() override { steering_ = std::make_unique<Pupil>(school_->steering()); }
  void TearDown() override { steering_->remove("/rules"); }

  void rule(const std::string& match, const json& deed, int times = 1) {
    const json rule{{"match", match}, {"do", deed}, {"times", times}};
    ASSERT_EQ(steering_->postText("/rules", rule.dump(), "application/json").status, 200);
  }

  std::unique_ptr<Pupil> steering_;
};

TEST_F(TrialsTest, BadRepliesComeAsOftenAsAsked) {
  Pupil device(school_->address());
  rule(std::string("GET ") + VERSION, {{"status", 500}, {"body", "html"}}, 2);
  rule(std::string("GET ") + VERSION, {{"page", "empty"}});
  EXPECT_EQ(device.get(VERSION).status, 500);
  EXPECT_THAT(device.get(VERSION).type, testing::StartsWith("text/html"));
  const Answer empty = device.get(VERSION);
  EXPECT_EQ(empty.status, 200);
  EXPECT_EQ(empty.body, "");
  EXPECT_EQ(read(device.get(VERSION)).at("min_version"), "1.0.0");
}

TEST_F(TrialsTest, ConnectionsBreak) {
  Pupil device(school_->address());
  for (const json& deed : {json("drop"), json("drop-after"), json({{"cut", 0.5}})}) {
    rule(std::string("GET ") + VERSION, deed);
    EXPECT_EQ(device.get(VERSION).status, 0) << deed;
    EXPECT_EQ(device.get(VERSION).status, 200) << deed;
  }
}

TEST_F(TrialsTest, AResultWhoseReplyWasLostIsSavedOnce) {
  const auto mia = signedIn("mia", "otterhat");
  rule("POST /api/tablet/v1/accomplishments.json", "drop-after");
  EXPECT_EQ(mia->saveResult("501101", 8, 10, "lost").status, 0);
  EXPECT_EQ(
      read(mia->saveResult("501101", 8, 10, "lost")).at("awards").at(0).at("exercise_results").at("credits"),
      10);
  EXPECT_EQ(read(Pupil(school_->address()).signIn("mia", "otterhat")).at("credits"), 60);
}

TEST_F(TrialsTest, ASignInWhoseReplyWasLostCanBeSentAgain) {
  Pupil device(school_->address());
  const auto signIn = [&](const char* login, const char* password) {
    return device.post("/api/tablet/v1/sessions.json", {{"login", login}, {"password", password}});
  };
  rule("POST /api/tablet/v1/sessions.json", "drop-after");
  ASSERT_EQ(device.signIn("mia", "otterhat").status, 0);
  EXPECT_EQ(device.get("/nodeapi2/subject_menu/100.json").status, 401) << "the old cookie opens nothing else";
  EXPECT_EQ(signIn("tom", "wombatjam").status, 401) << "nor for anybody else";
  EXPECT_TRUE(read(signIn("mia", "wombatjam")).contains("error"));
  rule("POST /api/tablet/v1/sessions.json", "drop-after");
  EXPECT_EQ(signIn("mia", "otterhat").status, 0) << "lost once more";
  EXPECT_EQ(read(signIn("mia", "otterhat")).at("short_name"), "Mia");
  EXPECT_EQ(device.get("/nodeapi2/subject_menu/100.json").status, 200);
}

TEST_F(TrialsTest, AHangingRequestGoesOnWhenTheRulesAreDeleted) {
  rule(std::string("GET ") + VERSION, "hang", 0);
  std::future<Answer> late =
      std::async(std::launch::async, [&] { return Pupil(school_->address()).get(VERSION); });
  while (steering_->get("/waiting").body != "1") std::this_thread::yield();
  EXPECT_EQ(late.wait_for(std::chrono::seconds(0)), std::future_status::timeout);
  steering_->remove("/rules");
  EXPECT_EQ(late.get().status, 200);
}

TEST_F(TrialsTest, StudentsCanBeChangedAndTheirSessionsEnded) {
  const auto tom = signedIn("tom", "wombatjam");
  steering_->postText("/student/tom", R"({"credits":7,"lock_tasks":true})", "application/json");
  steering_->postText("/expire/tom", "", "application/json");
  EXPECT_EQ(tom->get("/nodeapi2/subject_menu/100.json").status, 401);
  const json record = read(tom->signIn("tom", "wombatjam"));
  EXPECT_EQ(record.at("credits"), 7);
  EXPECT_EQ(record.at("lock_tasks"), true);
}

TEST_F(TrialsTest, TheAccountOfAStudentTellsWhatWasEarnedAndPaid) {
  const auto ada = signedIn("ada", "quokkapie");
  const auto account = [&] { return read(steering_->get("/student/ada")); };
  const json before = account();
  ada->saveResult("501101", 10, 10, "once");
  for (const char* time : {"1", "1", "2"})
    ada->post("/api/tablet/v1/spend", {{"spent", "10"}, {"timestamp", time}});
  ada->post("/api/tablet/v1/user_data_store", {{"name", "penpen"}, {"data", "{}"}});
  const json after = account();
  EXPECT_EQ(after.at("spent"), 20) << "what comes again is not paid again";
  EXPECT_EQ(after.at("plays"), before.at("plays").get<int>() + 1);
  EXPECT_GT(after.at("points"), before.at("points"));
  EXPECT_EQ(after.at("records").at("penpen"), "{}");
}

TEST_F(TrialsTest, SecretsAreMaskedInTheListOfRequestsAndFoundInErrorNotices) {
  steering_->remove("/requests");
  const auto mia = signedIn("mia", "otterhat");
  const std::string requests = steering_->get("/requests").body;
  EXPECT_THAT(requests, testing::HasSubstr("\"login\":\"mia\""));
  EXPECT_THAT(requests,
              testing::Not(testing::AnyOf(testing::HasSubstr("otterhat"), testing::HasSubstr(mia->token()))));

  const std::string notices = "/errors/api/v3/projects/100200/notices?key=6d1f0c8e52b94a37a5e0d94c71b3f826";
  mia->postText(notices, R"({"params":"harmless"})", "application/json");
  EXPECT_EQ(read(steering_->get("/leaks")), json::array());
  mia->postText(notices, json({{"params", mia->token()}}).dump(), "application/json");
  EXPECT_EQ(read(steering_->get("/leaks")).size(), 1u);
}

}  // namespace
