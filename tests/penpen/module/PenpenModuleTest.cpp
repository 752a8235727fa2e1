#include "penpen/module/PenpenModule.h"

#include "common/ModuleAtSchool.h"
#include "common/api/SaveUserDataRequest.h"
#include "common/api/UserDataStoreRequest.h"
#include "common/consts/PopupConsts.h"
#include "common/specialmodel/UserVO.h"
#include "flights/Pilot.h"
#include "penpen/game/PenpenGameManager.h"
#include "penpen/module/PenpenModuleFacade.h"
#include "penpen/play/PenpenGameView.h"
#include "penpen/records/PenpenUserDataVO.h"
#include "stage/input/Keys.h"

namespace penpen {
namespace {

using F = PenpenModuleFacade;

class PenpenModuleTest : public common::ModuleAtSchool<PenpenModule> {
 protected:
  static constexpr const char* START = "startBtn";
  static constexpr const char* YES = "YesBtnAsset";
  static constexpr const char* NO = "NoBtnAsset";
  static constexpr const char* MENU = "MenuButton";
  static constexpr const char* REPLAY = "ReplayButton";
  static constexpr const char* NEXT_LEVEL = "nextLevelBtn";

  PenpenModuleTest() : ModuleAtSchool(F::FACADE_KEY, {F::EXIT_MODULE, F::SAVE_USER_DATA}) {
    steer("POST", "/reset");
  }

  void openMenu() {
    open();
    ASSERT_TRUE(await([this] { return sees(START); }));
    user.wait(500);
  }
  void answer(const char* button) {
    ASSERT_TRUE(await([this] { return sees(YES); }));
    user.wait(300);
    user.click(button);
    user.wait(300);
  }
  void play() {
    user.click(START);
    answer(YES);
    ASSERT_TRUE(await([this] { return game(); }));
  }
  PenpenGameManager* game() const {
    const auto* view = dynamic_cast<PenpenGameView*>(module->curView());
    return view ? view->penpenGameManager() : nullptr;
  }
  // By the pointer, to the portal.
  void flyFirstLevel() {
    const flights::Pilot pilot(1);
    user.moveTo({600, 400});
    for (bool isPressed = false; !sees(NEXT_LEVEL) && game()->remainingLives() == 10;) {
      const bool presses = pilot.presses(game()->flight());
      if (presses != isPressed) presses ? user.press() : user.release();
      isPressed = presses;
      user.wait(stage::Loop::STEP);
      if (game()->flight().x > 1500) shoot("level1");
    }
  }
  void shoot(const std::string& name) {
    const char* folder = std::getenv("SHOTS");
    if (folder && shots_.insert(name).second) user.writePicture(std::string(folder) + "/" + name + ".png");
  }
  std::string stored() { return reply(stage::make<common::UserDataStoreRequest>(Record::KEY)); }

  using Record = PenpenUserDataVO;
  Record& record = Record::getInstance();

 private:
  std::set<std::string> shots_;
};

TEST_F(PenpenModuleTest, ALevelLeadsToTheNextAndTheLastLifeToTheScore) {
  openMenu();
  shoot("menu");
  play();
  user.wait(500);
  EXPECT_EQ(stored(), R"({"gamesStarted":1,"highestLevel":1})");
  flyFirstLevel();
  ASSERT_TRUE(sees(NEXT_LEVEL));
  const int points = static_cast<int>(record.totalPoints());
  EXPECT_GT(points, 0);
  user.wait(500);
  shoot("complete");

  // Still pressing, which must not count any more.
  user.release();
  user.click(NEXT_LEVEL);
  EXPECT_EQ(game()->levelNum(), 2);
  user.wait(500);
  shoot("level2");
  ASSERT_TRUE(await([this] { return sees(REPLAY); }));
  user.wait(500);
  shoot("over");
  EXPECT_EQ(record.allTimeHighScore(), static_cast<std::uint32_t>(points));
  EXPECT_THAT(stored(), testing::HasSubstr("\"allTimeHighScore\":" + std::to_string(points)));

  user.click(REPLAY);
  answer(YES);
  ASSERT_TRUE(await([this] { return game() && game()->levelNum() == 1; }));
  EXPECT_EQ(game()->remainingLives(), 10);
  EXPECT_EQ(record.gamesStarted(), 2u);
}

TEST_F(PenpenModuleTest, TheSpaceBarLiftsHimAndOtherKeysDoNot) {
  openMenu();
  play();
  const auto fuelAfter = [&](int keyCode) {
    user.key(keyCode);
    user.wait(100);
    return game()->flight().remainingFuel;
  };
  const double full = game()->flight().remainingFuel;
  EXPECT_EQ(fuelAfter(stage::keys::RETURN), full);
  EXPECT_LT(fuelAfter(stage::keys::SPACE), full);
}

TEST_F(PenpenModuleTest, WhoCompletesTheGameLearnsACodeUnlessOneHelped) {
  openMenu();
  play();
  while (game()->levelNum() < 16) game()->startNextLevel();
  user.wait(300);
  shoot("level16");
  game()->madeItToEndOfLevel();
  user.wait(500);
  EXPECT_EQ(record.count(Record::FINISHED_NO_SECRET_CODE_COUNT), 1u);
  EXPECT_THAT(stored(), testing::HasSubstr(R"("finishedNoSecretCode":1)"));
  // A badge and credits are in the way.
  while (sees("OkBtnAsset")) {
    user.click("OkBtnAsset");
    user.wait(500);
  }
  user.click(NEXT_LEVEL);
  user.wait(500);
  shoot("finished");
  user.click("nextBtn");
  user.wait(300);
  EXPECT_TRUE(sees(START));
}

TEST_F(PenpenModuleTest, MenuScreens) {
  openMenu();
  for (const char* button : {"instructionsBtn", "highScoreBtn", "secretCodeBtn"}) {
    user.click(button);
    user.wait(1000);
    shoot(button);
    EXPECT_TRUE(sees("backBtn"));
    user.click("backBtn");
    user.wait(300);
    EXPECT_TRUE(sees(START));
  }
}

}  // namespace
}  // namespace penpen
