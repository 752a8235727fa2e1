#include "common/tools/consts/AccomplishmentConsts.h"

#include <iterator>

#include "common/tools/QMLogger.h"

namespace common {

const char* AccomplishmentConsts::getMinigameMilestoneFromLevel(double level) {
  constexpr const char* MS_MINIGAMES_AR[] = {MS_MINIGAME_1, MS_MINIGAME_2, MS_MINIGAME_3, MS_MINIGAME_4};
  if (level >= std::size(MS_MINIGAMES_AR)) {
    QMLogger::error(QMError("Attempted to retrieve a Minigame Milestone that doesn't exist!"),
                    stage::Record{{"level", level}});
    return nullptr;
  }
  const int index = stage::toInteger(level);
  return level >= 0 && index == level ? MS_MINIGAMES_AR[index] : nullptr;
}

}  // namespace common
