#include "common/consts/PopupConsts.h"
#include "common/specialmodel/LocalLoginStoreVO.h"
#include "visit/Visit.h"

namespace launcher {
namespace {

using common::LocalLoginStoreVO;
using common::PopupConsts;
using visit::Visit;

// Ready to sign in.
struct SigningIn {
  explicit SigningIn(std::vector<std::string> schoolOptions = {},
                     const stage::StartOptions& options = stage::StartOptions::driven())
      : visit(options, std::move(schoolOptions)) {
    visit.awaitObject("LoginMenuPopup.LoginButton");
    visit.child().wait(100);
  }
  Visit visit;
};

constexpr const char* TOKEN = "GET /api/tablet/v1/authtoken.json";
constexpr const char* SESSION = "POST /api/tablet/v1/sessions.json";

TEST(SigningInTest, WhateverTheServerAnswersTheChildMayTryAgain) {
  SigningIn signingIn;
  Visit& visit = signingIn.visit;
  const struct {
    const char* call;
    const char* deed;
    const char* popup;
    const char* button;
  } cases[] = {
      {TOKEN, R"({"status":500})", PopupConsts::AUTH_TOKEN_LOAD_ERROR, "OkBtnAsset"},
      {TOKEN, R"({"page":"html"})", PopupConsts::AUTH_TOKEN_LOAD_ERROR, "OkBtnAsset"},
      {TOKEN, R"({"page":"nothing"})", PopupConsts::AUTH_TOKEN_LOAD_ERROR, "OkBtnAsset"},
      {TOKEN, R"({"status":401})", PopupConsts::AUTH_TOKEN_LOAD_ERROR, "OkBtnAsset"},
      {SESSION, R"({"status":500})", PopupConsts::LOGIN_ERROR, "OkBtnAsset"},
      {SESSION, R"({"status":401})", PopupConsts::LOGIN_ERROR, "OkBtnAsset"},
      {SESSION, R"({"page":"nothing"})", PopupConsts::LOGIN_ERROR, "OkBtnAsset"},
      {SESSION, R"("drop")", PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT, "RetryBtnAsset"},
  };
  for (const auto& [call, deed, popup, button] : cases) {
    SCOPED_TRACE(std::string(call) + " " + deed);
    visit.rule(call, deed);
    visit.logIn("mia", "otterhat");
    ASSERT_NO_THROW(visit.awaitText(popup));
    EXPECT_FALSE(visit.sees("LogoutBtnAsset"));
    visit.dropRules();
    visit.tap(button);
    visit.child().wait(600);
  }
  EXPECT_TRUE(visit.reads("Mia"));
}

TEST(SigningInTest, BothFieldsStandAboveTheKeyboardOnEveryScreen) {
  for (const auto& [width, height] : {std::pair{640, 480}, {1280, 768}, {2732, 2048}}) {
    SCOPED_TRACE(width);
    stage::StartOptions options = stage::StartOptions::driven();
    options.screenWidth = width;
    options.screenHeight = height;
    SigningIn signingIn({}, options);
    Visit& visit = signingIn.visit;
    visit.tap("Username");
    visit.child().wait(700);
    const auto box = [&](const char* name) {
      return visit.child().find(name)->bounds(visit.runtime().stage());
    };
    EXPECT_GT(box("Username").y, 0);
    EXPECT_LT(box("Password").bottom(), box("key_q").y);
  }
}

TEST(SigningInTest, AMistypedPasswordLeavesTheRememberedOne) {
  SigningIn signingIn;
  Visit& visit = signingIn.visit;
  LocalLoginStoreVO::getInstance().addUser("mia", "otterhat");
  visit.logIn("mia", "ottercat");
  visit.awaitText("User name or password is wrong.");
  EXPECT_EQ(LocalLoginStoreVO::getInstance().getUserPassword("mia"), "otterhat");
}

TEST(SigningInTest, AnAppThatIsTooOldStaysOutside) {
  SigningIn signingIn({"--min-version", "99.1"});
  Visit& visit = signingIn.visit;
  visit.awaitText(PopupConsts::MIN_APP_VERSION_NOT_MET_ALERT);
  visit.logIn("mia", "otterhat");
  visit.child().wait(1000);
  EXPECT_TRUE(visit.reads(PopupConsts::MIN_APP_VERSION_NOT_MET_ALERT));
  EXPECT_FALSE(visit.reads("Mia"));
}

}  // namespace
}  // namespace launcher
