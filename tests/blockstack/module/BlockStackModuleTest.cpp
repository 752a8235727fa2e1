#include "blockstack/module/BlockStackModule.h"

#include "arcade/ArcadeGameAtSchool.h"
#include "blockstack/game/BlockStackGameManager.h"
#include "blockstack/module/BlockStackModuleFacade.h"
#include "blockstack/play/BlockStackGameView.h"
#include "blockstack/records/BlockStackUserDataVO.h"
#include "stage/input/Keys.h"

namespace blockstack {
namespace {

using arcade::MenuUIShell;
using F = BlockStackModuleFacade;

class BlockStackModuleTest : public arcade::ArcadeGameAtSchool<BlockStackModule> {
 protected:
  explicit BlockStackModuleTest(const stage::DeviceFacts& device = {})
      : ArcadeGameAtSchool(F::FACADE_KEY,
                           {F::EXIT_MODULE, F::SAVE_USER_DATA, F::SAVE_HIGH_SCORE_FOR_LEADERBOARD}, device) {}

  // Blocks that nobody drops fall into the sea.
  void passTheGame() {
    for (int i = 0; i < 7000 && !sees("MenuButton"); ++i) game()->onUpdateGameManager();
    user.wait(500);
  }
  // A click when the block is over the middle of the turtle.
  void dropBlocks(int count) {
    for (int dropped = 0; dropped < count; user.wait(stage::Loop::STEP)) {
      const Block* block = game()->activeBlock();
      if (!block || block->x() > game()->platformX() + 8) continue;
      user.click({640, 500});
      user.wait(100);
      ++dropped;
    }
  }
  BlockStackGameManager* game() const {
    const auto* view = dynamic_cast<BlockStackGameView*>(module->curView());
    return view ? view->blockStackGameManager() : nullptr;
  }
};

TEST_F(BlockStackModuleTest, AGameEndsWithAScoreAndLeadsToTheNext) {
  openMenu();
  shoot("menu");
  payForAPlay();
  dropBlocks(3);
  user.wait(1500);
  shoot("game");
  EXPECT_EQ(game()->bestTowerHeightInMetres(), 6);
  passTheGame();
  ASSERT_TRUE(sees(REPLAY));
  shoot("over");
  EXPECT_EQ(std::count(asked.begin(), asked.end(), F::SAVE_HIGH_SCORE_FOR_LEADERBOARD), 1);
  EXPECT_THAT(stored(BlockStackUserDataVO::KEY),
              testing::AllOf(testing::HasSubstr(R"("gamesCompleted":1)"),
                             testing::HasSubstr(R"("allTimeHighScore":6)")));

  payForAPlay(REPLAY);
  ASSERT_TRUE(await([this] { return game() && game()->bestTowerHeightInMetres() == 0; }));
  EXPECT_FALSE(sees(REPLAY));
  passTheGame();
  refuseAnotherPlay();
  shootMenus();
}

TEST_F(BlockStackModuleTest, KeysTurnAndDropABlockOnceAPress) {
  openMenu();
  payForAPlay();
  ASSERT_TRUE(await([this] { return game()->activeBlock(); }));
  const stage::Ref<Block> block = game()->activeBlock();
  const double before = block->rotation();
  user.key('X');
  user.wait(200);
  EXPECT_NEAR(block->rotation(), before + 90, 0.001);
  user.key(stage::keys::SPACE);
  user.wait(100);
  EXPECT_FALSE(game()->activeBlock());
}

TEST_F(BlockStackModuleTest, WithACodeNoScoreIsKept) {
  openMenu();
  user.click(MenuUIShell::SECRET_CODE_BTN);
  user.wait(300);
  user.click({400, 460});
  user.type("SnowCones");
  user.wait(100);
  shoot("code");
  user.click("submitBtn");
  answer("All ice blocks unlocked!", OK);
  user.click("backBtn");
  user.wait(300);
  payForAPlay();
  dropBlocks(2);
  user.wait(1500);
  shoot("ice");
  passTheGame();
  EXPECT_EQ(BlockStackUserDataVO::getInstance().allTimeHighScore(), 0u);
  EXPECT_THAT(stored(BlockStackUserDataVO::KEY), testing::HasSubstr(R"("gamesCompleted":1)"));
}

class BlockStackOnTabletTest : public BlockStackModuleTest {
 protected:
  BlockStackOnTabletTest() : BlockStackModuleTest({.manufacturer = "Android Linux"}) {}
};

TEST_F(BlockStackOnTabletTest, ButtonsSlowTheBirdTurnTheBlockAndDropIt) {
  openMenu();
  payForAPlay();
  ASSERT_TRUE(await([this] { return game()->activeBlock(); }));
  const stage::Ref<Block> block = game()->activeBlock();
  shoot("tablet");
  user.click({640, 400});
  user.wait(100);
  EXPECT_TRUE(game()->activeBlock());

  const double before = block->rotation();
  user.click("RotateButtonName");
  user.wait(100);
  EXPECT_NEAR(block->rotation(), before + 90, 0.001);
  // The clock lies on the button.
  user.click("PowerupButtonName");
  user.wait(100);
  const double x = block->x();
  user.wait(1000);
  EXPECT_NEAR(block->x(), x - 60, 2);
  shoot("slow");
  user.click("DropButtonName");
  user.wait(100);
  EXPECT_FALSE(game()->activeBlock());
}

}  // namespace
}  // namespace blockstack
