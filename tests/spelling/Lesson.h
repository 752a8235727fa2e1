#pragma once

#include "common/api/AuthenticityTokenRequest.h"
#include "common/api/LoginRequest.h"
#include "common/consts/QMRequestConsts.h"
#include "common/specialmodel/AuthenticityTokenVO.h"
#include "common/specialmodel/QMStaticVars.h"
#include "common/specialmodel/SharedMasterExerciseVO.h"
#include "common/tools/Singletons.h"
#include "common/tools/soundtools/SoundManager.h"
#include "driver/User.h"
#include "server/visitor/Pupil.h"
#include "server/visitor/SchoolProcess.h"
#include "spelling/module/SpellingModuleFacade.h"
#include "spelling/module/view/components/SpellingModule.h"

namespace spelling {

// The spelling module alone on the stage, with a school, and Mia in front of it. What the module would ask of
// a launcher is noted.
class Lesson : public testing::Test {
 private:
  struct Fresh {
    Fresh() { common::Singletons::reset(); }
    ~Fresh() {
      mvc::Facade::removeCore(SpellingModuleFacade::KEY);
      common::Singletons::reset();
    }
  };
  class Witness : public mvc::Mediator {
   public:
    explicit Witness(std::vector<std::string>& heard) : Mediator("Witness"), heard_(heard) {}
    std::vector<std::string> listNotificationInterests() const override {
      return {SpellingModuleFacade::EXIT_MODULE, SpellingModuleFacade::LOAD_EXERCISE_RESULTS_MODULE};
    }
    void handleNotification(const mvc::Notification& notification) override {
      heard_.push_back(notification.name);
    }

   private:
    std::vector<std::string>& heard_;
  };

  Fresh fresh_;

 protected:
  static void SetUpTestSuite() { school = std::make_unique<SchoolProcess>(); }
  static void TearDownTestSuite() { school.reset(); }

  Lesson() {
    common::QMRequestConsts::URL_MONITOR_TEST_HOST = school->address() + "/assets";
    common::QMRequestConsts::QM_CURRENT_SERVER = school->address();
    common::QMStaticVars::setAutoShowExerciseInstructions(false);
    runtime.stage().addChild(module);
    mvc::Facade::core(SpellingModuleFacade::KEY)->registerMediator(stage::make<Witness>(asked));
  }
  ~Lesson() override { steer("DELETE", "/rules"); }

  // `words` is JSON, a list of records {word, sentence}; without it the game is played on a list of the
  // school.
  void open(int gameId, const std::string& words = {}) {
    const stage::Value token = stage::json::parse(reply(stage::make<common::AuthenticityTokenRequest>()));
    common::AuthenticityTokenVO::getInstance().setAuthenticityToken(token.get("authtoken").text());
    const stage::Value mia = stage::json::parse(reply(stage::make<common::LoginRequest>("mia", "otterhat")));
    stage::Value parameters = stage::Record{{"id", mia.get("id")},
                                            {"name", "Mia"},
                                            {"lang", "en"},
                                            {"authToken", token.get("authtoken")},
                                            {"mainURL", school->address()},
                                            {"assetURL", school->address() + "/assets"},
                                            {"gameId", gameId},
                                            {"spellingListId", LIST},
                                            {"subject", "spelling"},
                                            {"exercise_key", std::to_string(LIST) + std::to_string(gameId)}};
    if (!words.empty()) parameters.set("JSON", words);
    module->initFromBrowserPreloader(parameters);
  }
  // Until the first question stands.
  void begin(int gameId, const std::string& words = {}) {
    open(gameId, words);
    EXPECT_TRUE(await([this] { return exercise.currentQuestionIndex == 0 && module->curView(); }));
  }

  bool await(const std::function<bool()>& isThere) {
    for (int turns = 0; turns < 2000 && !isThere(); ++turns) user.wait(stage::Loop::STEP);
    return isThere();
  }
  bool sees(std::string_view name) const { return user.find(name); }

  static void steer(const std::string& method, const std::string& path, const std::string& body = "{}") {
    Pupil steering(school->steering());
    const Answer answer =
        method == "POST" ? steering.postText(path, body, "application/json") : steering.remove(path);
    EXPECT_EQ(answer.status, 200) << path;
  }

  static constexpr int LIST = 501;
  static inline std::unique_ptr<SchoolProcess> school;

  stage::Runtime runtime{options()};
  driver::User user{runtime};
  common::SharedMasterExerciseVO& exercise = common::SharedMasterExerciseVO::getInstance();
  stage::Ref<SpellingModule> module = stage::make<SpellingModule>();
  std::vector<std::string> asked;

 private:
  static stage::StartOptions options() {
    stage::StartOptions options = stage::StartOptions::driven();
    if (std::getenv("SHOTS")) options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
    if (const char* width = std::getenv("WIDTH")) options.screenWidth = std::atoi(width);
    return options;
  }
  std::string reply(const stage::Ref<common::APIRequest>& request) {
    bool ended = false;
    request->load({request.get(), [&] { ended = true; }});
    EXPECT_TRUE(await([&] { return ended; }));
    return request->responseString();
  }
};

}  // namespace spelling
