/*
 * Shows a node's award as a frame of the trophy clip. It stands on the frame for "not attempted"
 * until the scores come, and then showAward() picks the frame from the pass rate and the node's
 * result.
 */
#include "launcher/menu/tiles/TrophyComponent.h"

#include "common/tools/TrophyAssignmentTool.h"
#include "launcher/records/App1LauncherVO.h"

namespace launcher {

using common::TrophyAssignmentTool;

void TrophyComponent::setupTrophyComponent(common::SpriteRipper* spriteRipper) {
  setupAnimatedSpriteComponent(spriteRipper, TROPHY_NAME);
  overrideCurAnimFrame(TrophyAssignmentTool::TROPHY_NOT_ATTEMPTED_FRAME);
}

void TrophyComponent::chooseAward(double passRate, double accuracy) {
  // The two methods take their arguments in opposite order, and as both are doubles the compiler
  // wouldn't notice a mix-up.
  const int frame = TrophyAssignmentTool::getTrophyFrame(accuracy, passRate);
  // A frame beyond the clip's end is ignored, and the trophy stays as it was: with four frames, 0
  // to 3 are shown and 4 is not.
  if (frame < getTotalFrames()) overrideCurAnimFrame(frame);
}

void TrophyComponent::waitForScoresOf(DataMenuNode& node) {
  node.waitTillScoreIsPopulated({this, &TrophyComponent::showAward});
}

void TrophyComponent::showAward(const DataMenuNode& node) {
  // The percentage counts only after an attempt; before that a fixed score stands in for it.
  chooseAward(App1LauncherVO::getInstance().passrate(),
              node.isAttempted() ? node.awardPercent() : TrophyAssignmentTool::DEFAULT_NOT_ATTEMPTED_SCORE);
}

}  // namespace launcher
