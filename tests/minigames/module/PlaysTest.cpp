#include "common/ModuleInLauncher.h"
#include "common/consts/MinigameConsts.h"
#include "minigames/Child.h"
#include "minigames/module/MinigameModule.h"
#include "minigames/module/MinigameModuleFacade.h"
#include "minigames/module/MinigameModuleVO.h"

namespace minigames {
namespace {

using common::MinigameConsts;
using P = common::PipeAwareModuleConsts;

class PlaysTest : public common::ModuleInLauncher<MinigameModule, MinigameModuleFacade>,
                  public testing::WithParamInterface<common::MinigameDataObj> {
 protected:
  PlaysTest() : ModuleInLauncher(1280) {}

  // The score.
  int play(Child::Skill skill, int seed) {
    stage::Random::instance().seed(seed);
    tell(P::S2M_MINIGAME_MODULE_SEND_STARTUP_DATA, GetParam().gameId);
    EXPECT_TRUE(Child(runtime, skill).play()) << "seed " << seed;
    return MinigameModuleVO::getInstance().score;
  }
};

// PLAYS=100 plays longer.
TEST_P(PlaysTest, EveryPlayEndsAndSkillPays) {
  const char* wanted = std::getenv("PLAYS");
  const int plays = wanted ? std::atoi(wanted) : 3;
  double good = 0;
  double clumsy = 0;
  for (int seed = 1; seed <= plays; ++seed) {
    double t0 = stage::Clock::instance().now();
    int a = play(Child::GOOD, seed);
    double t1 = stage::Clock::instance().now();
    int b = play(Child::CLUMSY, seed);
    double t2 = stage::Clock::instance().now();
    std::cout << GetParam().questCardName << " good " << a << " " << (t1 - t0) / 1000 << "s clumsy " << b << " "
              << (t2 - t1) / 1000 << "s\n";
    good += a;
    clumsy += b;
  }
  EXPECT_GT(good, 2 * clumsy);
}

INSTANTIATE_TEST_SUITE_P(Minigames, PlaysTest, testing::ValuesIn(MinigameConsts::GAME_OBJS_ARRAY),
                         [](const auto& game) { return std::string(game.param.questCardName); });

}  // namespace
}  // namespace minigames
