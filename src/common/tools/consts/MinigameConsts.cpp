/*
 * Keeps the table that pairs each minigame with its quest card name and searches it for an id.
 */
#include "common/tools/consts/MinigameConsts.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/AccomplishmentConsts.h"

namespace common {

const std::vector<MinigameDataObj> MinigameConsts::GAME_OBJS_ARRAY = {
    {ID_BREAKOUT_PENGUIN, AccomplishmentConsts::NAME_BREAKOUT_PENGUIN},
    {ID_TREASURE_CRAB, AccomplishmentConsts::NAME_TREASURE_CRAB},
    {ID_WHACK_A_PIRATE, AccomplishmentConsts::NAME_WHACK_A_PIRATE},
};

int MinigameConsts::retrieveGameIdFromName(std::string_view questCardName) {
  for (const MinigameDataObj& game : GAME_OBJS_ARRAY)
    if (game.questCardName == questCardName) return game.gameId;
  // Reached only when no entry matched; the caller gets 0, the same value as a deliberate
  // ID_RANDOM_GAME, so only the report tells them apart.
  QMLogger::error(QMError("Minigame ID not found"), stage::Record{{"questCardName", questCardName}});
  return ID_RANDOM_GAME;
}

}  // namespace common
