#include "arcade/module/ArcadeSaveScoreController.h"

#include "arcade/records/ArcadeSaveScoreProxy.h"
#include "arcade/records/ArcadeSecretCodeVO.h"
#include "mvc/Facade.h"

namespace arcade {

void ArcadeSaveScoreController::execute(const mvc::Notification& notification) {
  const double score = notification.body.toNumber();
  if (score > 0 && !ArcadeSecretCodeVO::getInstance().aCodeHasBeenUsedInThisGame())
    facade()->obtainProxy<ArcadeSaveScoreProxy>()->saveScore(score);
}

}  // namespace arcade
