#include "spelling/games/wordmonster/BodanSpriteComponent.h"

#include "common/tools/MathTools.h"

namespace spelling {

void BodanSpriteComponent::defaultStateFunc() {
  setCurAnimFrameToFirstFrame();
  if (common::MathTools::wasRandomNumChosen(BLINK_CHANCE)) setCurAnimFrameToLastFrame();
}

}  // namespace spelling
