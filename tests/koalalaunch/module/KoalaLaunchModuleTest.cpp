#include "koalalaunch/module/KoalaLaunchModule.h"

#include "arcade/game/QMGameView.h"
#include "common/ModuleAtSchool.h"
#include "koalalaunch/game/KoalaLaunchGameManager.h"
#include "koalalaunch/module/KoalaLaunchModuleFacade.h"
#include "mvc/Facade.h"

namespace koalalaunch {
namespace {

using F = KoalaLaunchModuleFacade;

class KoalaLaunchModuleTest : public common::ModuleAtSchool<KoalaLaunchModule> {
 protected:
  KoalaLaunchModuleTest() : ModuleAtSchool(F::FACADE_KEY, {}) {}
};

TEST_F(KoalaLaunchModuleTest, APaidPlayOpensTheGame) {
  open();
  ASSERT_TRUE(await([this] { return module->curView(); }));
  user.wait(500);
  shoot("menu");
  mvc::Facade::core(F::FACADE_KEY)->sendNotification(F::SPEND_CREDITS_SUCCESS);
  const auto* view = dynamic_cast<arcade::QMGameView*>(module->curView());
  ASSERT_TRUE(view);
  user.wait(1000);
  const auto* game = dynamic_cast<KoalaLaunchGameManager*>(view->gameManager());
  const stage::Point sling{game->sling().x(), game->sling().y()};
  user.moveTo(sling);
  user.press();
  user.moveTo({sling.x + 160, sling.y + 90}, 300);
  shoot("pulled");
  const int before = game->goalCount();
  user.release();
  user.wait(600);
  shoot("flying");
  user.wait(1500);
  shoot("hit");
  EXPECT_LT(game->goalCount(), before);
}

}  // namespace
}  // namespace koalalaunch
