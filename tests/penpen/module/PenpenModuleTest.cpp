#include "penpen/module/PenpenModule.h"

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "common/ModuleAtSchool.h"
#include "common/api/UserDataStoreRequest.h"
#include "common/text/FteTextComponent.h"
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
  static constexpr const char* OK = "OkBtnAsset";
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
  void flyFirstLevel() {
    flights::Pilot pilot(1);
    user.moveTo({600, 400});
    while (!sees(NEXT_LEVEL) && game()->remainingLives() == 10) pilot.steer(user, game()->flight());
    pilot.letGo(user);
  }
  // Up to the popup that ends it.
  void finishGame() {
    play();
    while (game()->levelNum() < 16) game()->startNextLevel();
    user.wait(300);
    game()->pickedUpPoints(500);
    game()->madeItToEndOfLevel();
    user.wait(500);
    // A badge and credits are in the way.
    while (sees(OK)) {
      user.click(OK);
      user.wait(500);
    }
    user.click(NEXT_LEVEL);
    user.wait(500);
  }
  // Whether a text stands there that ends so.
  static bool reads(const stage::Container& parent, const std::string& end) {
    for (int i = 0; i < parent.childCount(); ++i) {
      const auto* text = dynamic_cast<const common::FteTextComponent*>(parent.childAt(i));
      if (text && text->text().ends_with(end)) return true;
      const auto* below = dynamic_cast<const stage::Container*>(parent.childAt(i));
      if (below && reads(*below, end)) return true;
    }
    return false;
  }
  void shoot(const std::string& name) {
    if (const char* folder = std::getenv("SHOTS"))
      user.writePicture(std::string(folder) + "/" + name + ".png");
  }
  std::string stored() { return reply(stage::make<common::UserDataStoreRequest>(Record::KEY)); }

  using Record = PenpenUserDataVO;
  Record& record = Record::getInstance();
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

TEST_F(PenpenModuleTest, WhoHoldsThePointerAtThePortalMustPressAnew) {
  openMenu();
  play();
  user.moveTo({600, 400});
  user.press();
  user.wait(200);
  EXPECT_LT(game()->flight().remainingFuel, PenpenGameRules::STARTING_FUEL_AMOUNT);
  game()->madeItToEndOfLevel();
  dynamic_cast<PenpenGameView*>(module->curView())->startNextLevel();
  user.wait(200);
  EXPECT_EQ(game()->flight().remainingFuel, PenpenGameRules::STARTING_FUEL_AMOUNT);
}

TEST_F(PenpenModuleTest, WhoCompletesTheGameLearnsASecretCode) {
  openMenu();
  finishGame();
  EXPECT_TRUE(reads(runtime.stage(), "\noakoakoak"));
  EXPECT_THAT(stored(), testing::HasSubstr(R"("finishedNoSecretCode":1)"));
  user.click("nextBtn");
  user.wait(300);
  EXPECT_TRUE(sees(START));
}

TEST_F(PenpenModuleTest, WhoWasHelpedByACodeHasNoBestScore) {
  openMenu();
  arcade::ArcadeSecretCodeVO::getInstance().enableCode("mists");
  finishGame();
  EXPECT_TRUE(reads(runtime.stage(), "\nBeat the game without a Secret Code."));
  EXPECT_THAT(stored(), testing::HasSubstr(R"("finishedWithSecretCode":1)"));
  EXPECT_EQ(record.allTimeHighScore(), 0u);
}

}  // namespace
}  // namespace penpen
