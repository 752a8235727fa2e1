/*
 * Fills a table of three columns with a result cell for a game in each place, and notes on the way
 * whether any of these games has been tried. The cells read from the current list in CSModuleVO,
 * which must be set before the grid is. The note is made in makePiece, so
 * haveRecordedAtLeastOneScore() says nothing useful before the cells exist.
 */
#include "customspelling/view/results/CSResultsGridComponent.h"

#include "customspelling/records/CSConsts.h"
#include "customspelling/records/CSModuleVO.h"
#include "customspelling/view/results/CSResultsCellComponent.h"

namespace customspelling {

namespace {

constexpr double SPACING = 20;
// The cast keeps the fraction; dividing two whole numbers would cut a ratio below 1 down to 0.
constexpr double ICON_SIZE =
    double(CSConsts::UNSCALED_SMALL_GAME_ICON_W) / CSConsts::UNSCALED_BIG_GAME_ICON_W;

}  // namespace

CSResultsGridComponent::CSResultsGridComponent()
    : CSGameTable({.columns = NUM_COLS,
                   .spacing = SPACING,
                   .pieceSize = {CSConsts::UNSCALED_RESULT_LABEL_W, CSConsts::UNSCALED_RESULT_LABEL_H}}) {}

void CSResultsGridComponent::setupCSResultsGrid(common::SpriteRipper* spriteRipper, double rowWidth) {
  // The cells use these pictures by name, so they are ripped before any cell is made.
  spriteRipper->ripSprite(art("CSResultsCellBacking"), CSResultsCellComponent::BACKING);
  spriteRipper->ripMovieClip(art("CSResultsTrophy"), CSResultsCellComponent::TROPHY);
  fill(spriteRipper, rowWidth);
}

stage::Ref<common::QMComponent> CSResultsGridComponent::makePiece(const common::SpellingGameObject& game) {
  const std::string icon = std::string(game.gameName) + "_resultsCell";
  pictures()->ripSprite(art(game.iconName), icon, ICON_SIZE, ICON_SIZE);
  const CSListObject& list = *CSModuleVO::getInstance().currentListObj;
  // One tried game is enough, and later games without attempts don't reset it.
  if (list.retrieveGameNumAttempts(game.gameId) > 0) haveRecordedAtLeastOneScore_ = true;
  const auto cell = stage::make<CSResultsCellComponent>();
  cell->setupCSResultsCellComponent(pictures(), game.gameName, icon, game.gameId, list);
  return cell;
}

}  // namespace customspelling
