#include "common/ModuleInLauncher.h"
#include "common/consts/MinigameConsts.h"
#include "minigames/module/MinigameModule.h"
#include "minigames/module/MinigameModuleFacade.h"

namespace minigames {
namespace {
using P = common::PipeAwareModuleConsts;
class MinigameModuleTest : public common::ModuleInLauncher<MinigameModule, MinigameModuleFacade> {
 protected:
  MinigameModuleTest() : ModuleInLauncher(std::getenv("W") ? std::atoi(std::getenv("W")) : 1280) {}
};
TEST_F(MinigameModuleTest, Shots) {
  for (int id : {1, 2, 3}) {
    const std::string f = "/tmp/mg" + std::to_string(id);
    tell(P::S2M_MINIGAME_MODULE_SEND_STARTUP_DATA, id);
    runtime.pass(500);
    user.writePicture(f + "a.png");
    user.click("startBtnName");
    runtime.pass(600);
    user.writePicture(f + "b.png");
    runtime.pass(7000);
    user.writePicture(f + "c.png");
    runtime.pass(120000);
    user.writePicture(f + "d.png");
  }
  for (auto& e : errors) std::cout << e << "\n";
  for (auto& e : messages) std::cout << e << "\n";
}
}  // namespace
}  // namespace minigames
