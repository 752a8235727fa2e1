#include "minigames/treasurecrab/CrabComponent.h"

namespace minigames {

void CrabComponent::moveCrab(double direction) {
  // The edge is tested before the step, so the last step may pass it: from x = 3 a direction of 1
  // leads to -7 at scale 1, and then it stops.
  const bool isAtEdge = direction > 0 ? x() < 0 : x() > getStageWidth() - skinWidth();
  if (!isAtEdge) setX(x() - direction * CRAB_SPEED_MULTI * scaleAmount());
}

void CrabComponent::crabHurt() {
  playOnce(createSequenceArray(CRAB_COMPONENT_HURT), {this, &CrabComponent::playDefaultLoop});
}

}  // namespace minigames
