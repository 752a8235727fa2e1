/*
 * Draws one game's result: backing, icon, name, number of attempts, accuracy and trophy. The setup
 * reads the numbers from the list once, so a later change in the list doesn't show. Its size comes
 * from constants and not from its content, and the two lines of text are centred within that fixed
 * height.
 */
#include "customspelling/view/results/CSResultsCellComponent.h"

#include "common/tools/TrophyAssignmentTool.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/pictures/TrophySpriteComponent.h"
#include "customspelling/records/CSConsts.h"
#include "customspelling/view/parts/CSLabel.h"

namespace customspelling {

namespace {

constexpr double FONT_SIZE = 15;
constexpr double TEXT_X = 77;
constexpr double NAME_WIDTH = 158;
constexpr double LINE_GAP = 2;
constexpr double LEAST_MARGIN = 4;
constexpr stage::Point SCORE_PLACE = {240, 43};
constexpr double SCORE_WIDTH = 60;

}  // namespace

void CSResultsCellComponent::setupCSResultsCellComponent(common::SpriteRipper* spriteRipper,
                                                         const std::string& gameName,
                                                         const std::string& iconName, int gameId,
                                                         const CSListObject& list) {
  drawFrom(spriteRipper);
  setName(gameName);
  createStaticSprite(BACKING);
  createStaticSprite(iconName, {8, 8});

  const int attempts = list.retrieveGameNumAttempts(gameId);
  const auto name = stage::make<CSLabel>(gameName, FONT_SIZE, NAME_WIDTH, 2);
  // Made at y 0 for now, as its place depends on the height of both texts. The name then takes
  // over its x.
  const auto played = createText("Attempts: " + std::to_string(attempts), TEXT_X, 0, writing(FONT_SIZE));
  // Both in the middle. A long name takes two lines, which then stand closer.
  const double room = height() - name->height() - played->height();
  // Works in design units and scales at the end. With 30 units of room the gap is min(2, 30 - 8) =
  // 2. With 9 it is 1, which leaves 4 above and 4 below. With 6 it is -2: the lines move into each
  // other by 2, but the margins stay at 4.
  const double gap = std::min(LINE_GAP, room / scaleAmount() - 2 * LEAST_MARGIN) * scaleAmount();
  name->setPosition({played->x(), (room - gap) / 2});
  played->setY(name->y() + name->height() + gap);
  addComponent(name);
  // A game that was never tried shows no percentage, though its trophy picture is still placed.
  if (attempts > 0) {
    common::TextSettings centred = writing(FONT_SIZE);
    centred.maxWidth = SCORE_WIDTH;
    centred.alignment = common::QMAlignment::ALIGN_CENTRE_HORIZONTAL;
    createText(std::to_string(list.retrieveGameAccuracy(gameId)) + "%", SCORE_PLACE.x, SCORE_PLACE.y,
               centred);
  }
  const auto trophy = stage::make<common::TrophySpriteComponent>();
  trophy->setupTrophySpriteComponent(
      spriteRipper, common::TrophyAssignmentTool::getTrophyFrameByTrophyName(list.retrieveGameTrophy(gameId)),
      placeOnGround(250, 12), TROPHY);
  addComponent(trophy);
}

// The setup already uses height() to centre the text, so this can't depend on what the cell
// contains.
double CSResultsCellComponent::width() const { return CSConsts::UNSCALED_RESULT_LABEL_W * scaleAmount(); }
double CSResultsCellComponent::height() const { return CSConsts::UNSCALED_RESULT_LABEL_H * scaleAmount(); }

}  // namespace customspelling
