#pragma once

#include "common/Running.h"
#include "common/frame/QMFacade.h"
#include "common/records/AuthenticityTokenVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/NetworkStatusVO.h"
#include "common/records/UserVO.h"
#include "common/records/requests/AuthenticityTokenRequest.h"
#include "common/records/requests/LoginRequest.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "server/visitor/Pupil.h"
#include "server/visitor/SchoolProcess.h"
#include "stage/device/Device.h"
#include "stage/files/EncryptedStore.h"
#include "stage/files/Folder.h"
#include "stage/net/Network.h"

namespace common {

// A core whose calls go to a real school server, which misbehaves when it is told to. One school for all
// tests of a suite; Mia signs in anew in each.
class AtSchool : public Running {
 protected:
  static void SetUpTestSuite() { school = std::make_unique<SchoolProcess>(); }
  static void TearDownTestSuite() { school.reset(); }

  AtSchool() {
    // The school remembers the tests before this one, and knows calls by their time.
    static int tests = 0;
    clock.setWallTime(clock.wallTime() + ++tests * 1'000'000.0);
    QMRequestConsts::QM_CURRENT_SERVER = school->address();
    QMRequestConsts::QM_CURRENT_ASSET_BUCKET = school->address() + "/assets";
    QMRequestConsts::URL_MONITOR_TEST_HOST = school->address() + "/assets";
    FlashVarsVO::getInstance().populateVO({.playingOnComputer = true, .appPath = cache.path()});
    core = mvc::Facade::getInstance<QMFacade>("TestCore");
    goOnline();
    signIn();
  }
  ~AtSchool() override {
    steer("DELETE", "/rules");
    mvc::Facade::removeCore("TestCore");
    Singletons::reset();
  }

  // What the server does with these calls until the rules are deleted.
  void rule(const std::string& match, const std::string& deed) {
    steer("POST", "/rules", R"({"match":")" + match + R"(","do":)" + deed + R"(,"times":0})");
  }
  stage::Value steer(const std::string& method, const std::string& path, const std::string& body = "{}") {
    Pupil steering(school->steering());
    const Answer answer = method == "POST"  ? steering.postText(path, body, "application/json")
                          : method == "GET" ? steering.get(path)
                                            : steering.remove(path);
    EXPECT_EQ(answer.status, 200) << path << " " << body << " " << answer.body;
    return stage::json::parse(answer.body);
  }
  int creditsAtSchool() { return steer("POST", "/student/mia").get("credits").toInteger(); }

  void goOnline() {
    NetworkStatusVO::getInstance().setupURLMonitor();
    ASSERT_TRUE(await([] { return !NetworkStatusVO::getInstance().isStatusUnset(); }));
  }

  // The reply of a call outside any proxy.
  std::string ask(const stage::Ref<APIRequest>& request) {
    bool ended = false;
    request->load({request.get(), [&] { ended = true; }});
    EXPECT_TRUE(await([&] { return ended; }));
    EXPECT_EQ(request->statusCode(), 200) << request->url();
    return request->responseString();
  }
  void signIn() {
    const stage::Value token = stage::json::parse(ask(stage::make<AuthenticityTokenRequest>()));
    AuthenticityTokenVO::getInstance().setAuthenticityToken(token.get("authtoken").text());
    const stage::Value student = stage::json::parse(ask(stage::make<LoginRequest>("mia", "otterhat")));
    UserVO::getInstance().populateVO(student.get("id").toInteger(), "Mia", "en", 7);
    UserVO::getInstance().setCredits(student.get("credits").toInteger());
    UserVO::getInstance().setPoints(student.get("points").toInteger());
  }
  void signOut() {
    core->sendNotification(QMFacade::CLEAR_ALL_PROXIES);
    UserVO::getInstance().resetVO();
    network.forgetCookies();
  }
  // The window is closed at this moment, and the app opened again.
  void restartApp() {
    signOut();
    mvc::Facade::removeCore("TestCore");
    core = nullptr;
    Singletons::reset();
    await([&] { return !background.busy(); });
    secrets.reset();
    secrets.emplace(home.path());
    FlashVarsVO::getInstance().populateVO({.playingOnComputer = true, .appPath = cache.path()});
    core = mvc::Facade::getInstance<QMFacade>("TestCore");
    pass(1000);
    goOnline();
  }

  static inline std::unique_ptr<SchoolProcess> school;
  // Of the device; it goes with the school.
  const stage::Folder cache{school->data() / "device"};
  stage::Device device;
  stage::Network network;
  const stage::Folder home{cache.resolve("home")};
  std::optional<stage::EncryptedStore> secrets{home.path()};
  stage::Ref<QMFacade> core;
};

}  // namespace common
