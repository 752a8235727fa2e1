#pragma once

#include "common/Running.h"
#include "common/api/AuthenticityTokenRequest.h"
#include "common/api/LoginRequest.h"
#include "common/consts/QMRequestConsts.h"
#include "common/core/QMFacade.h"
#include "common/specialmodel/AuthenticityTokenVO.h"
#include "common/specialmodel/FlashVarsVO.h"
#include "common/specialmodel/NetworkStatusVO.h"
#include "common/specialmodel/UserVO.h"
#include "server/visitor/Pupil.h"
#include "server/visitor/SchoolProcess.h"
#include "stage/device/Device.h"
#include "stage/net/Network.h"

namespace common {

// A core whose calls go to a real school server, which misbehaves when it is told to. One school for all tests of a
// suite; Mia is signed in anew in each.
class AtSchool : public Running {
 protected:
  static void SetUpTestSuite() { school = std::make_unique<SchoolProcess>(); }
  static void TearDownTestSuite() { school.reset(); }

  AtSchool() {
    Singletons::reset();
    QMRequestConsts::QM_CURRENT_SERVER = school->address();
    QMRequestConsts::URL_MONITOR_TEST_HOST = school->address() + "/assets";
    FlashVarsVO::getInstance().populateVO({.playingOnComputer = true});
    core = mvc::Facade::getInstance<QMFacade>("TestCore");
    goOnline();
    signIn();
  }
  ~AtSchool() override {
    steer("DELETE", "/rules");
    mvc::Facade::removeCore("TestCore");
    Singletons::reset();
  }

  // What the server does with the next call, or, with 0 times, with all of them.
  void rule(const std::string& match, const std::string& deed, int times = 1) {
    steer("POST", "/rules", R"({"match":")" + match + R"(","do":)" + deed + R"(,"times":)" + std::to_string(times) + "}");
  }
  void steer(const std::string& method, const std::string& path, const std::string& body = "{}") {
    Pupil steering(school->steering());
    const Answer answer =
        method == "POST" ? steering.postText(path, body, "application/json") : steering.remove(path);
    EXPECT_EQ(answer.status, 200) << path << " " << body << " " << answer.body;
  }

  void goOnline() {
    NetworkStatusVO::getInstance().setupURLMonitor();
    ASSERT_TRUE(await([] { return NetworkStatusVO::getInstance().isConnectedToInternet(); }));
  }

  // The reply of a call outside any proxy.
  std::string ask(const stage::Ref<APIRequest>& request) {
    bool ended = false;
    request->load({request.get(), [&] { ended = true; }});
    EXPECT_TRUE(await([&] { return ended; }));
    EXPECT_EQ(request->statusCode(), 200) << request->url();
    return request->responseString();
  }
  stage::Value signIn() {
    const stage::Value token = stage::json::parse(ask(stage::make<AuthenticityTokenRequest>()));
    AuthenticityTokenVO::getInstance().setAuthenticityToken(token.get("authtoken").text());
    const stage::Value student = stage::json::parse(ask(stage::make<LoginRequest>("mia", "otterhat")));
    UserVO::getInstance().resetVO();
    UserVO::getInstance().populateVO(student.get("id").toInteger(), "Mia", "en", 7);
    UserVO::getInstance().setCredits(student.get("credits").toInteger());
    UserVO::getInstance().setPoints(student.get("points").toInteger());
    return student;
  }

  static inline std::unique_ptr<SchoolProcess> school;
  stage::Device device;
  // So short that a server which never answers doesn't hold up the test.
  stage::Network network{std::chrono::milliseconds(400)};
  stage::Ref<QMFacade> core;
};

}  // namespace common
