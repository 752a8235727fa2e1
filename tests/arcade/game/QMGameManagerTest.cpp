#include "arcade/CrateGame.h"
#include "child/players/GamePlayer.h"
#include "common/RunningApp.h"
#include "common/tools/QMLogger.h"

namespace arcade {
namespace {

using players::GamePlayer;
using Game = CrateGameManager;

class QMGameManagerTest : public common::RunningApp {
 protected:
  static stage::Ref<Game> makeGame() { return stage::make<Game>(stage::make<QMGameRipper>()); }
};

// Drops crates wherever chance wants.
class CratePlayer : public GamePlayer {
 public:
  CratePlayer() : GamePlayer(makeGame(), {Game::GAME_OVER}) {}

 protected:
  void act() override {
    if (step() % 30 == 0) sendUIEvent(Game::DROP, common::MathTools::randomNumber(400, 900));
  }

 private:
  static stage::Ref<Game> makeGame() { return stage::make<Game>(stage::make<QMGameRipper>()); }
};

TEST_F(QMGameManagerTest, TheSameSeedGivesTheSameGame) {
  std::string first;
  for (int i = 0; i < 2; ++i) {
    stage::Random::instance().seed(7);
    const auto player = stage::make<CratePlayer>();
    ASSERT_TRUE(player->playUntil(Game::GAME_OVER, 10'000));
    EXPECT_EQ(player->value(Game::LOST).toInteger(), 3);
    const std::string result = std::to_string(player->step()) + " " + player->reports().at(0).body.toText();
    if (i == 0) first = result;
    EXPECT_EQ(result, first);
  }
}

TEST_F(QMGameManagerTest, ValuesWaitForTheHUDAndComeAsOneRecord) {
  const auto game = makeGame();
  std::vector<std::string> told;
  game->addEventListener(
      QMGameManager::UPDATE_HUD,
      {game.get(), [&](stage::Event& event) {
         const auto& values = dynamic_cast<common::CustomEvent&>(event).eventBody();
         told.push_back(values.get(Game::SCORE).toText() + "/" + std::to_string(values.size()));
       }});
  game->setup();
  game->onUpdateGameManager();
  EXPECT_TRUE(told.empty());
  game->handleHUDMediatorRegistered();
  game->onUpdateGameManager();
  EXPECT_EQ(told.size(), 1u);
  game->drop(600);
  game->drop(700);
  game->onUpdateGameManager();
  EXPECT_THAT(told, testing::SizeIs(2));
  EXPECT_TRUE(told.back().starts_with("3/"));
  game->dispose();
}

TEST_F(QMGameManagerTest, TimersCountPlayedSteps) {
  const auto game = makeGame();
  game->setup();
  int cycles = 0;
  int ends = 0;
  const auto timer =
      game->createTimer(100, 2, {game.get(), [&] { ++cycles; }}, {game.get(), [&] { ++ends; }});
  const auto play = [&](int steps) {
    for (int i = 0; i < steps; ++i) game->onUpdateGameManager();
  };
  play(5);
  game->disable();
  play(50);
  runtime.pass(1000);
  EXPECT_EQ(cycles, 0);
  game->enable();
  play(1);
  EXPECT_EQ(cycles, 1);
  play(20);
  EXPECT_EQ(cycles, 2);
  EXPECT_EQ(ends, 1);
  game->dispose();
}

TEST_F(QMGameManagerTest, AGameMayEndInTheMiddleOfItsStep) {
  const auto game = makeGame();
  game->addEventListener(Game::GAME_OVER, {game.get(), [&] { game->dispose(); }});
  game->setup();
  for (int i = 0; i < 3; ++i) game->drop(100);
  for (int i = 0; i < 600; ++i) game->onUpdateGameManager();
  EXPECT_TRUE(game->isDisposed());
  EXPECT_EQ(QMGameManager::space(), nullptr);
}

TEST_F(QMGameManagerTest, AnOldGameLeavesTheNewOneAlone) {
  const auto old = makeGame();
  old->setup();
  const auto next = makeGame();
  next->setup();
  old->dispose();
  EXPECT_NE(QMGameManager::space(), nullptr);
  next->dispose();
  EXPECT_EQ(QMGameManager::gameRipper(), nullptr);
}

}  // namespace
}  // namespace arcade
