#include "customspelling/view/menu/CSGameSelectBtnComponent.h"

#include "common/tools/TrophyAssignmentTool.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "customspelling/records/CSConsts.h"
#include "customspelling/view/parts/CSLabel.h"

namespace customspelling {

namespace {

constexpr double LABEL_Y = 138;
constexpr double FONT_SIZE = 15;
constexpr int MOST_LINES = 2;
constexpr stage::Point TROPHY_PLACE = {43.5, -18.5};

}  // namespace

void CSGameSelectBtnComponent::setupCSGameSelectBtnComponent(common::SpriteRipper* spriteRipper, int gameId,
                                                             const std::string& gameName,
                                                             const std::string& iconName) {
  gameId_ = gameId;
  setupButtonComponent(spriteRipper, TEMPLATE, {}, gameName);
  const auto icon = stage::make<common::StaticSpriteComponent>();
  icon->setupStaticSpriteComponent(spriteRipper, iconName);
  addChildAt(icon, 0);

  const double width = CSConsts::UNSCALED_BIG_GAME_ICON_W;
  label_ = stage::make<CSLabel>(gameName, FONT_SIZE, width, MOST_LINES,
                                common::QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  label_->setPosition({0, LABEL_Y * scaleAmount()});
  addComponent(label_);
}

double CSGameSelectBtnComponent::height() const {
  return label_ ? label_->y() + label_->height() - TROPHY_PLACE.y * scaleAmount() : ButtonComponent::height();
}

void CSGameSelectBtnComponent::updateTrophy(const std::string& trophyName) {
  clearSingleComponent(trophy_, true);
  trophy_ = stage::make<common::TrophySpriteComponent>();
  trophy_->setupTrophySpriteComponent(
      spriteRipper(), common::TrophyAssignmentTool::getTrophyFrameByTrophyName(trophyName),
      stage::Point{TROPHY_PLACE.x * scaleAmount(), TROPHY_PLACE.y * scaleAmount()}, TROPHY);
  addComponent(trophy_);
}

}  // namespace customspelling
