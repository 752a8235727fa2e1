#include "tests/server/SchoolTest.h"

namespace {

class Refusals : public SchoolTest {};

TEST_F(Refusals, OfRequestsWithoutRight) {
  const auto mia = signedIn("mia", "otterhat");
  Pupil stranger(school_->address());
  EXPECT_EQ(stranger.get("/nodeapi2/subject_menu/100.json").status, 401);
  EXPECT_EQ(mia->get("/nodeapi2/menu_results/100/user/43.json").status, 403);
  EXPECT_EQ(mia->get("/api/users/43/jwt").status, 403);
  EXPECT_EQ(mia->post("/api/tablet/v1/spend", {{"spent", "10"}, {"user_id", "43"}}).status, 403);
  EXPECT_EQ(mia->post("/api/tablet/v1/spend", {{"spent", "10"}, {"authenticity_token", "x"}}).status, 401);
  EXPECT_EQ(
      stranger.post("/api/tablet/v1/sessions.json", {{"login", "mia"}, {"password", "otterhat"}}).status,
      401);
}

TEST_F(Refusals, SayTheSameForAnUnknownNameAndAWrongPassword) {
  Pupil pupil(school_->address());
  const Answer wrongPassword = pupil.signIn("mia", "quokkapie");
  EXPECT_EQ(wrongPassword.status, 200);
  EXPECT_EQ(read(wrongPassword), json({{"error", {{"user", "name or password is wrong."}}}}));
  EXPECT_EQ(pupil.signIn("nobody", "quokkapie").body, wrongPassword.body);
  EXPECT_EQ(pupil.signIn("mia' OR 1=1 --", "x").body, wrongPassword.body);
}

TEST_F(Refusals, OfSpendingThatIsNone) {
  const auto mia = signedIn("mia", "otterhat");
  for (const char* spent : {"51", "0", "-10", "ten", "", "99999999999"}) {
    EXPECT_EQ(mia->post("/api/tablet/v1/spend", {{"spent", spent}}).status, 422) << spent;
  }
  EXPECT_EQ(read(Pupil(school_->address()).signIn("mia", "otterhat")).at("credits"), 50);
}

TEST_F(Refusals, OfImpossibleResults) {
  const auto mia = signedIn("mia", "otterhat");
  for (const auto& [correct, outOf] : {std::pair{11, 10}, {-1, 10}, {400, 501}}) {
    const json reply = read(mia->saveResult("501101", correct, outOf, "impossible"));
    EXPECT_EQ(reply.at("errors").size(), 1u) << correct << " of " << outOf;
    EXPECT_TRUE(reply.at("awards").empty());
  }
  const json unknown = read(mia->saveResult("999101", 10, 10, "unknown"));
  EXPECT_EQ(unknown.at("awards").at(0).at("exercise_results").at("credits"), 0);
  for (const char* data : {"", "[]", "{", "{\"token\":1}"}) {
    EXPECT_EQ(mia->post("/api/tablet/v1/accomplishments.json", {{"data", data}}).status, 400) << data;
  }
}

TEST_F(Refusals, OfTextsTooDeepToRead) {
  Pupil device(school_->address());
  const std::string deep = std::string(400000, '[') + std::string(400000, ']');
  const std::string body = "{\"exercise_ids\":[" + deep + "]}";
  EXPECT_EQ(device.postText("/fire/v1/exercises/search.json", body, "application/json").status, 400);
  const auto mia = signedIn("mia", "otterhat");
  const std::string data = "{\"token\":" + std::string(150000, '[') + std::string(150000, ']') + "}";
  EXPECT_EQ(mia->post("/api/tablet/v1/accomplishments.json", {{"data", data}}).status, 400);
}

TEST_F(Refusals, OfUserDataUnderStrangeNamesAndTooMuchOfIt) {
  const auto mia = signedIn("mia", "otterhat");
  const char* const store = "/api/tablet/v1/user_data_store";
  EXPECT_EQ(mia->post(store, {{"name", "../x"}, {"data", "1"}}).status, 422);
  EXPECT_EQ(mia->post(store, {{"name", "penpen"}, {"data", std::string(256 * 1024 + 1, 'x')}}).status, 413);
  EXPECT_GE(mia->post(store, {{"name", "penpen"}, {"data", std::string(2 << 20, 'x')}}).status, 400);
}

TEST_F(Refusals, OfAddressesThatLeadElsewhere) {
  Pupil device(school_->address());
  for (const char* path : {"/assets/support2/en/mp3/..%2fcat.mp3", "/assets/support2/en/mp3/%2e%2e/cat.mp3",
                           "/assets/support2/en/mp3/%00.mp3", "/assets/support2//mp3/cat.mp3",
                           "/assets/support2/en/mp3/..%5ccat.mp3"}) {
    EXPECT_EQ(device.get(path).status, 400) << path;
  }
  for (const char* path : {"/", "/api", "/arena/42.json", "/assets/support2/xx/mp3/cat.mp3"}) {
    EXPECT_EQ(device.get(path).status, 404) << path;
  }
  EXPECT_EQ(device.get("/" + std::string(5000, 'a')).status, 414);
}

TEST_F(Refusals, OfErrorNoticesWithoutTheKey) {
  Pupil device(school_->address());
  const std::string notices = "/errors/api/v3/projects/100200/notices?key=";
  const std::string key = "6d1f0c8e52b94a37a5e0d94c71b3f826";
  EXPECT_EQ(device.postText(notices + "wrong", "{}", "application/json").status, 403);
  EXPECT_EQ(device.postText(notices + key, "[]", "application/json").status, 400);
  const Answer kept = device.postText(notices + key, R"({"errors":[]})", "application/json");
  EXPECT_EQ(kept.status, 201);
  EXPECT_EQ(read(kept).at("url"), school_->address() + "/errors/1");
}

}  // namespace
