#include "turtleknock/records/TKLevelStarCalculator.h"

#include "common/tools/QMLogger.h"

namespace turtleknock {

using common::QMLogger;

int TKLevelStarCalculator::calculateLevelStarRating(double levelScore,
                                                    const TKLevelLayoutObject& levelLayoutObject) {
  const double two = levelLayoutObject.twoStarThreshold();
  const double three = levelLayoutObject.threeStarThreshold();
  QMLogger::smallBreak();
  QMLogger::debug("$levelScore = " + stage::numberText(levelScore));
  QMLogger::debug("twoStarThreshold = " + stage::numberText(two));
  QMLogger::debug("threeStarThreshold = " + stage::numberText(three));
  if (levelScore <= 0) return 0;
  if (levelScore < two) return 1;
  if (levelScore >= two && levelScore < three) return 2;
  if (levelScore >= three) return 3;
  QMLogger::error(
      common::QMError(common::QMError::SWITCH_NOT_FOUND),
      stage::Record{{"levelScore", levelScore}, {"twoStarThreshold", two}, {"threeStarThreshold", three}});
  return 0;
}

}  // namespace turtleknock
