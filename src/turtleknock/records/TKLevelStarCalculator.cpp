#include "turtleknock/records/TKLevelStarCalculator.h"

#include "common/tools/QMLogger.h"

namespace turtleknock {

int TKLevelStarCalculator::calculateLevelStarRating(double levelScore,
                                                    const TKLevelLayoutObject& levelLayoutObject) {
  const double two = levelLayoutObject.twoStarThreshold();
  const double three = levelLayoutObject.threeStarThreshold();
  if (levelScore <= 0) return 0;
  if (levelScore < two) return 1;
  if (levelScore >= two && levelScore < three) return 2;
  if (levelScore >= three) return 3;
  common::QMLogger::error(
      common::QMError(common::QMError::SWITCH_NOT_FOUND),
      stage::Record{{"levelScore", levelScore}, {"twoStarThreshold", two}, {"threeStarThreshold", three}});
  return 0;
}

}  // namespace turtleknock
