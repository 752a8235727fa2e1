#include "common/ModuleInLauncher.h"
#include "common/tools/consts/MinigameConsts.h"
#include "minigames/Child.h"
#include "minigames/module/MinigameModule.h"
#include "minigames/module/MinigameModuleFacade.h"
#include "minigames/module/MinigameModuleVO.h"
#include "minigames/shell/MinigameShell.h"

namespace minigames {
namespace {

using common::MinigameConsts;
using common::MinigameDataObj;
using P = common::PipeAwareModuleConsts;

class PlaysTest : public common::ModuleInLauncher<MinigameModule, MinigameModuleFacade>,
                  public testing::WithParamInterface<MinigameDataObj> {
 protected:
  PlaysTest() : ModuleInLauncher(1280) {}

  // The level that is reached.
  int play(Child::Skill skill, int seed) {
    stage::Random::instance().seed(seed);
    tell(P::S2M_MINIGAME_MODULE_SEND_STARTUP_DATA, GetParam().gameId);
    user.wait(500);
    EXPECT_TRUE(Child(runtime, skill).play()) << "with the chance " << seed;
    const int score = MinigameModuleVO::getInstance().score;
    EXPECT_TRUE(user.find("contineBtnName")) << score;
    return dynamic_cast<MinigameShell&>(*module->curView()).getLevelFromScore(score);
  }
};

// With PLAYS=100 as many children of each kind.
TEST_P(PlaysTest, EveryPlayEndsAndSkillPays) {
  const char* wanted = std::getenv("PLAYS");
  const int plays = wanted ? std::atoi(wanted) : 3;
  int good = 0;
  int clumsy = 0;
  for (int seed = 1; seed <= plays; ++seed) {
    good += play(Child::GOOD, seed);
    clumsy += play(Child::CLUMSY, seed);
  }
  EXPECT_GT(good, clumsy + plays);
  RecordProperty("good", good);
  RecordProperty("clumsy", clumsy);
}

INSTANTIATE_TEST_SUITE_P(Minigames, PlaysTest, testing::ValuesIn(MinigameConsts::GAME_OBJS_ARRAY),
                         [](const auto& game) { return std::string(game.param.questCardName); });

}  // namespace
}  // namespace minigames
