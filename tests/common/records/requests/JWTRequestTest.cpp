#include "common/records/requests/APIProxy.h"
#include "common/records/requests/AtSchool.h"
#include "common/records/requests/JWTPostRequest.h"
#include "common/tools/consts/PopupConsts.h"

namespace common {
namespace {

class ListNamesProxy : public APIProxy {
 public:
  static constexpr const char* NAME = "ListNamesProxy";

  explicit ListNamesProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void load() {
    send(stage::make<JWTRequest>(QMRequestConsts::getCS_LIST_NAMES()),
         {.onSuccess = {this, [this] { loaded = true; }},
          .error = QMError("No names"),
          .popupText = "Could not load",
          .tokenError = "No token"});
  }
  void create() {
    const stage::Record list{{"name", "Pets"},
                             {"words", stage::List{"cat", "dog", "fish"}},
                             {"user_id", UserVO::getInstance().id()}};
    send(stage::make<JWTPostRequest>(QMRequestConsts::getCS_CREATE_LIST(), list),
         {.onSuccess = {this, [this] { loaded = true; }},
          .error = QMError("Not made"),
          .popupText = "Could not create",
          .tokenError = "No token"});
  }
  void sendNotification(std::string_view name, const stage::Value& body, std::string_view) override {
    said.push_back(std::string(name) + " " + body.text());
  }

  bool loaded = false;
  std::vector<std::string> said;
};

class JWTRequestTest : public AtSchool {
 protected:
  JWTRequestTest() { rule("GET /cs_api/spelling_lists", R"({"page":"text"})"); }

  stage::Ref<ListNamesProxy> proxy = core->obtainProxy<ListNamesProxy>();
};

TEST_F(JWTRequestTest, BringsATokenEachTimeItIsSent) {
  rule("GET /api/users/", R"("drop")");
  proxy->load();
  EXPECT_TRUE(await([&] { return proxy->isHeld(); }));
  steer("DELETE", "/rules");
  steer("DELETE", "/requests");
  rule("GET /cs_api/spelling_lists", R"({"page":"text"})");
  proxy->resume();
  EXPECT_TRUE(await([&] { return proxy->loaded; }));
  EXPECT_EQ(steer("GET", "/requests").items().back().get("variables").get("authorization"),
            stage::Value("***"));
}

TEST_F(JWTRequestTest, WhatIsSentAgainAfterALostReplyIsDoneOnce) {
  steer("DELETE", "/rules");
  rule("POST /cs_api/spelling_lists", R"("drop-after")");
  proxy->create();
  EXPECT_TRUE(await([&] { return proxy->isHeld(); }));
  steer("DELETE", "/rules");
  proxy->resume();
  EXPECT_TRUE(await([&] { return proxy->loaded; }));
  const std::string names = ask(stage::make<JWTRequest>(
      QMRequestConsts::getCS_LIST_NAMES(), APIRequest::Variables{{"user_id", UserVO::getInstance().id()}}));
  EXPECT_EQ(stage::json::parse(names).items().size(), 1u) << names;
}

TEST_F(JWTRequestTest, WithoutATokenTheCallHasFailed) {
  for (const auto& [deed, status] : {std::pair(R"({"status":500})", "500"), {R"({"page":"html"})", "200"}}) {
    rule("GET /api/users/", deed);
    const auto caller = core->obtainProxy<ListNamesProxy>();
    caller->load();
    EXPECT_TRUE(await([&] { return !core->hasProxy(ListNamesProxy::NAME); }));
    EXPECT_FALSE(caller->loaded);
    EXPECT_THAT(caller->said,
                testing::ElementsAre("QMFacade.hideSavingPopup ", "QMFacade.showErrorPopup Could not load"));
    EXPECT_THAT(reports.back(), testing::HasSubstr(std::string("No token {\"httpStatus\":") + status));
    steer("DELETE", "/rules");
  }
}

TEST_F(JWTRequestTest, AWebPageIsNoReply) {
  for (const char* page : {"<html>", "<!DOCTYPE HTML><p>", "<?xml version='1.0'?> <!DOCTYPE html><html/>",
                           "<!-- Grand Hotel --><html>"}) {
    steer("DELETE", "/rules");
    rule("GET /cs_api/spelling_lists", R"({"reply":")" + std::string(page) + R"("})");
    const auto caller = core->obtainProxy<ListNamesProxy>();
    caller->load();
    EXPECT_TRUE(await([&] { return !core->hasProxy(ListNamesProxy::NAME); }));
    EXPECT_FALSE(caller->loaded) << page;
  }
}

TEST_F(JWTRequestTest, ALapsedSignInIsShownButNotReported) {
  for (const char* deed : {R"({"status":401})", R"("lapsed")"}) {
    rule("GET /api/users/", deed);
    const auto caller = core->obtainProxy<ListNamesProxy>();
    caller->load();
    EXPECT_TRUE(await([&] { return !core->hasProxy(ListNamesProxy::NAME); }));
    EXPECT_EQ(caller->said.back(),
              std::string("QMFacade.showErrorPopup ") + PopupConsts::UNAUTHORIZED_REQUEST_ERROR);
    EXPECT_THAT(reports, testing::IsEmpty());
    steer("DELETE", "/rules");
  }
}

}  // namespace
}  // namespace common
